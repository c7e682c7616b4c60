/** A Bangla keyboard types Bangla digits; forms and servers read Latin ones. */
export const latinDigits = (text: string) =>
  text.replace(/[০-৯]/g, (digit) => String(digit.charCodeAt(0) - '০'.charCodeAt(0)));

export const digitsOf = (text: string) => latinDigits(text).replace(/\D/g, '');

/** Other characters are unchanged. */
export const toBanglaNumber = (number: number | string) =>
  String(number).replace(/\d/g, (digit) => String.fromCharCode('০'.charCodeAt(0) + Number(digit)));

/** "1,500,000" becomes "1500000"; other commas stay. */
export const withoutDigitCommas = (text: string) => text.replace(/(\d),(?=\d)/g, '$1');
