import { createQueue } from '@/base/createQueue';

/** For whatever changes the stored session: no logout or login comes between a look at it and what is then written. */
export const sessionQueue = createQueue();
