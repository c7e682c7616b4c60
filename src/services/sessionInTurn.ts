import { inTurn } from '@/base/inTurn';

/** For whatever changes the stored session: no logout or login comes between a look at it and what is then written. */
export const sessionInTurn = inTurn();
