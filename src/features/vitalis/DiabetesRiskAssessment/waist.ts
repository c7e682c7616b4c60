/** The middle band's inclusive limits, in centimetres. They are lower for people born in Asia. */
const waistLimits: Record<'asian' | 'general', Partial<Record<string, [from: number, to: number]>>> = {
  asian: { Male: [90, 100], Female: [80, 90] },
  general: { Male: [102, 110], Female: [88, 100] },
};

/** `gender` and `born` are the recorded answers about gender and birthplace. */
export function getPoints(inches: string, gender = '', born = '') {
  const limits = waistLimits[born === 'Other' ? 'general' : 'asian'][gender];
  const centimetres = Number(inches) * 2.54;
  if (!limits || centimetres < limits[0]) return 0;
  return centimetres <= limits[1] ? 4 : 7;
}
