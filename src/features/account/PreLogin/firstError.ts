import { responseOf } from '@/services/failure';

type Refusal = { errors?: ({ errCode?: unknown; desc?: unknown } | null)[] | null };

/** The services of this edition refuse with a list; its first entry counts. `desc` is empty when there is none. */
export function firstError(failure: unknown) {
  const { errCode, desc } = responseOf<Refusal>(failure)?.data?.errors?.[0] ?? {};
  return { errCode, desc: typeof desc === 'string' ? desc : '' };
}
