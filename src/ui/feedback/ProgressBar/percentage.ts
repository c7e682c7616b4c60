/**
 * Rounds to whole percents: 1 of 8 is 12.5, giving "13%".
 */
export const percentage = (current = 1, final = 4) => `${Math.round((current / final) * 100)}%`;
