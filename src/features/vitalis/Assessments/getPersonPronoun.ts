/** The pronouns that the English texts use for the person assessed. */
export const getPersonPronoun = (isMyself: boolean) =>
  isMyself
    ? { pronoun: 'you', possessive: 'your', neutral: 'you' }
    : { pronoun: 'they', possessive: 'their', neutral: 'them' };
