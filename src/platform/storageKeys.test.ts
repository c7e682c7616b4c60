import { keyValueStore } from './keyValueStore';
import { secureStore } from './secureStore';

// The type check enforces the expected errors.
test('a mistyped key, or a key of the other store, does not compile and would find nothing', async () => {
  await keyValueStore.set('locale', 'bd');
  await secureStore.set('@Token', 'secret');
  // @ts-expect-error mistyped
  expect(await keyValueStore.get('Locale')).toBeNull();
  // @ts-expect-error mistyped
  expect(await secureStore.get('@token')).toBeNull();
  // @ts-expect-error a secret does not belong in the key-value store
  expect(await keyValueStore.get('@Token')).toBeNull();
});
