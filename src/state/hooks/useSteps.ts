import { useState } from 'react';

/**
 * Steps through a multi-page form. Each step submits one answer, replacing its earlier one; the last step submits
 * them all. The answers last as long as the form is mounted.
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
