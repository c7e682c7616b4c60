/** The usual activity levels, in English in both languages. The answer is the label, or the description where there is none. */
export const questionData = [
  { id: 1, questionP1: 'Sedentary', questionP2: '(little or no exercise)' },
  { id: 2, questionP1: 'Lightly active', questionP2: '(light exercise/sports 1-3 days/week)' },
  { id: 3, questionP1: 'Moderately active', questionP2: '(moderate exercise/sports 3-5 days/week)' },
  { id: 4, questionP1: 'Very active', questionP2: '(very hard exercise/sports 6-7 days a week' },
  { id: 5, questionP1: 'Extra active', questionP2: '(very hard exercise/sports & a physical job)' },
  { id: 6, questionP1: '', questionP2: 'Professional athlete' },
] as const;

export const answerTextOf = ({ questionP1, questionP2 }: (typeof questionData)[number]) => questionP1 || questionP2;
