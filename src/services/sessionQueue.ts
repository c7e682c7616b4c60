import { createQueue } from '@/base/createQueue';

/** Serialises changes to the stored session, so that no login or logout comes between a read and the write that follows. */
export const sessionQueue = createQueue();
