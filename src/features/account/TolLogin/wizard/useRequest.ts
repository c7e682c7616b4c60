import type { AxiosResponse } from 'axios';
import { useEffect, useRef, useState } from 'react';
import { useIsInView } from './WizardSheet';

type Outcome = {
  /** What stands under `data` in an answer with the status 200. */
  onAnswer: (data: AxiosResponse['data']) => void;
  onFailure: (failure: unknown) => void;
};

/** One request of a page at a time. What comes after the page was left is dropped. */
export function useRequest() {
  const isInView = useIsInView();
  const isWaiting = useRef(false);
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    isWaiting.current = isInView;
    return () => {
      isWaiting.current = false;
    };
  }, [isInView]);

  async function request(send: () => Promise<AxiosResponse>, { onAnswer, onFailure }: Outcome) {
    if (isLoading) return;
    setIsLoading(true);
    const answer = await send().catch((failure) => {
      if (isWaiting.current) onFailure(failure);
    });
    setIsLoading(false);
    if (isWaiting.current && answer?.status === 200) onAnswer(answer.data?.data);
  }
  return { isLoading, request };
}
