import { getRememberMeInfo, saveRememberMeInfo } from '@/services/databases/remember';
import { forgetName, rememberedName, rememberName } from './rememberedName';

test('at most one login name is kept, even if storage holds several', async () => {
  expect(await rememberedName()).toBeUndefined();
  await rememberName('karim@example.test');
  await saveRememberMeInfo({ status: true, goponNam: 'rahim.khan@example.test' });
  await rememberName('amina@example.test');
  expect(await rememberedName()).toBe('amina@example.test');
  expect(await getRememberMeInfo()).toHaveLength(1);
  await forgetName();
  expect(await rememberedName()).toBeUndefined();
});
