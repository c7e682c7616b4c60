import { keyValueStore } from '@/platform/keyValueStore';

const COUNT = 'notRegErrCount';
const TIME = 'notRegErrCountTime';
const REFUSALS = 6;
const LOCKED_SECONDS = 600;

const nowSeconds = () => Math.floor(Date.now() / 1000);

/** Too many unknown identifiers lock the login on this phone for a while. */
export async function isLockedOut() {
  const [count, time] = await Promise.all([keyValueStore.get(COUNT), keyValueStore.get(TIME)]);
  return !!count && !!time && nowSeconds() - Number(time) < LOCKED_SECONDS && Number.parseInt(count, 10) > REFUSALS;
}

export async function keepRefusals(count: number) {
  await keyValueStore.set(COUNT, String(count));
  await keyValueStore.set(TIME, String(nowSeconds()));
}

export const forgetRefusals = () => keyValueStore.removeMany([COUNT, TIME]);
