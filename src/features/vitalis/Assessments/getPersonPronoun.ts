/** How the English texts speak of the person assessed. */
export const getPersonPronoun = (isMyself: boolean) =>
  isMyself
    ? { pronoun: 'you', possessive: 'your', neutral: 'you' }
    : { pronoun: 'they', possessive: 'their', neutral: 'them' };
