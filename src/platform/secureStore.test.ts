import keystore from 'expo-secure-store/build/ExpoSecureStore';
import { secureStore } from './secureStore';

afterEach(() => jest.restoreAllMocks());

test('the keystore is read once for a key, until that is set or removed', async () => {
  const reads = jest.spyOn(keystore, 'getValueWithKeyAsync');
  const readTwice = () => Promise.all([secureStore.get('@Token'), secureStore.get('@Token')]);
  await secureStore.set('@Token', 'first');
  expect([...(await readTwice()), await secureStore.get('@Token')]).toEqual(['first', 'first', 'first']);
  await secureStore.set('@Token', 'second');
  expect(await readTwice()).toEqual(['second', 'second']);
  await secureStore.remove('@Token');
  expect(await readTwice()).toEqual([null, null]);
  expect(reads).toHaveBeenCalledTimes(3);
});

test('a failed read is not remembered', async () => {
  await secureStore.set('@Issuer', 'PING');
  jest.spyOn(keystore, 'getValueWithKeyAsync').mockRejectedValueOnce(new Error('The phone is locked'));
  await expect(secureStore.get('@Issuer')).rejects.toThrow();
  expect(await secureStore.get('@Issuer')).toBe('PING');
});

test('a read during a write does not keep the old value', async () => {
  const write = keystore.setValueWithKeyAsync;
  jest.spyOn(keystore, 'setValueWithKeyAsync').mockImplementationOnce(async (...entry: unknown[]) => {
    expect(await secureStore.get('@RefreshToken')).toBeNull();
    await write(...entry);
  });
  await secureStore.set('@RefreshToken', 'new');
  expect(await secureStore.get('@RefreshToken')).toBe('new');
});
