import { useState } from 'react';

/**
 * Walks through the pages of a form. Each hands over one answer, which takes the place of an earlier one; the last hands
 * over everything. The answers live as long as the form.
 */
export function useSteps<Answers extends object, Step extends { key: keyof Answers }>(
  steps: readonly Step[],
  onFinish: (answers: Answers) => unknown,
) {
  const [index, setIndex] = useState(0);
  const [answers, setAnswers] = useState<Partial<Answers>>({});
  const step = steps[index] as Step;
  return {
    ...step,
    answers,
    current: index + 1,
    final: steps.length,
    /** The first page has none before it. */
    onBack: index > 0 ? () => setIndex(index - 1) : undefined,
    onNext<Key extends keyof Answers>(answer: Answers[Key]) {
      const given = { ...answers, [step.key]: answer };
      setAnswers(given);
      if (index + 1 < steps.length) setIndex(index + 1);
      else onFinish(given as Answers);
    },
  };
}
