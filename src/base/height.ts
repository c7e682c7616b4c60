/** Servers keep a height as decimal feet with two places: 5 feet 7 inches is 5.58. */
export const mergeFeetAndInches = (feet: number | string, inches: number | string) =>
  (Number(feet) + Number(inches) / 12).toFixed(2);

export function convertFractionalFeet(height: number | string) {
  const total = Math.round(Number(height) * 12);
  return { feet: Math.floor(total / 12), inches: total % 12 };
}
