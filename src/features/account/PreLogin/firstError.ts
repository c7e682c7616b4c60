import { answerOf } from '../../../services/failure';

type Refusal = { errors?: { errCode?: number; desc?: string }[] };

/** The services of this edition refuse with a list; its first entry counts. */
export const firstError = (failure: unknown) => answerOf<Refusal>(failure)?.data?.errors?.[0];
