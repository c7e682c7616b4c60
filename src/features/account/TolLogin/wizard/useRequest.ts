import type { AxiosResponse } from 'axios';
import { useEffect, useRef, useState } from 'react';
import { flag, nullable, optional, type Read, record, text, textOrNumber } from '@/services/requests/readers';
import { useIsInView } from './WizardSheet';

/** Later steps send these back as they came. */
const found = record({
  isCustomer: optional(flag),
  policyNumber: nullable(textOrNumber),
  mobileNumber: nullable(textOrNumber),
  name: nullable(text),
  transactionId: nullable(textOrNumber),
});
/** The service's data about the user and the attempt. */
export type Found = Read<typeof found>;

type Outcome = {
  /** Receives the `data` of a response with status 200. */
  onAnswer: (data: Found) => void;
  onFailure: (failure: unknown) => void;
  /** The field of `data` that the next step depends on: a response without it is a failure. */
  needs?: keyof Found;
};

function checked(response: AxiosResponse, needs?: keyof Found) {
  const { status, data: body } = response;
  // A Wi-Fi portal responds to any request with its own page and status 200.
  if (typeof body === 'string' && /^\s*</.test(body)) throw new Error('The response is a web page.');
  const { data } = record({ data: found }).read(body);
  if (status === 200 && needs && !text.read(data[needs])) throw new Error(`The response has no ${needs}.`);
  return { status, data };
}

/** Runs one request at a time. A response after the page was left is ignored. */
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

  async function request(send: () => Promise<AxiosResponse>, { onAnswer, onFailure, needs }: Outcome) {
    if (isLoading) return;
    setIsLoading(true);
    const answer = await send()
      .then((response) => checked(response, needs))
      .catch((failure) => {
        if (isWaiting.current) onFailure(failure);
      });
    setIsLoading(false);
    if (isWaiting.current && answer?.status === 200) onAnswer(answer.data);
  }
  return { isLoading, request };
}
