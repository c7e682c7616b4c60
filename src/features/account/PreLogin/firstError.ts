import { responseOf } from '@/services/failure';

type Refusal = { errors?: ({ errCode?: unknown; desc?: unknown } | null)[] | null };

/** This edition's services return a list of errors; only the first is used. `desc` is empty when there is none. */
export function firstError(failure: unknown) {
  const { errCode, desc } = responseOf<Refusal>(failure)?.data?.errors?.[0] ?? {};
  return { errCode, desc: typeof desc === 'string' ? desc : '' };
}
