import { act, renderHook } from '@testing-library/react-native';
import { useContext } from 'react';
import { liveSandbox } from '@/testing/liveSandbox';

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let login: typeof import('./loginContext');
beforeAll(async () => {
  sandbox = await liveSandbox();
  login = await import('./loginContext');
});
afterAll(() => sandbox.close());

test('a login stores its token; a rejected login returns the response and changes nothing', async () => {
  const { result } = renderHook(() => useContext(login.Context), { wrapper: login.Provider });
  const post = { method: 'POST', times: 1 };
  await sandbox.stubResponse({ ...post, path: '/authenticate', status: 200, body: { data: { Token: 'T1' } } });
  const user = { userName: '9800000001', password: 'Everest24' };
  await act(async () => void (await result.current.login?.(user)));
  expect(result.current).toMatchObject({ token: 'T1', isLoggingIn: false, errorMsg: '' });

  await sandbox.stubResponse({ ...post, path: '/authenticate', status: 403, body: {} });
  const refusal = await act(() => result.current.login?.(user));
  expect(refusal).toMatchObject({ status: 403 });
  expect(result.current.token).toBe('T1');

  await sandbox.stubResponse({
    ...post,
    path: '/user/search',
    status: 200,
    body: { data: { user: { name: 'Maya' } } },
  });
  await act(async () => void (await result.current.loadProfile?.(user)));
  expect(result.current.profile).toEqual({ name: 'Maya' });
  expect((await sandbox.sent()).at(-1)?.body).toEqual({ mobileNumber: '9800000001' });
});

test('an unknown action leaves the state unchanged', () => {
  const state = { token: 'T1' };
  expect(login.AuthReducer(state, { type: 'validateToken_success' })).toBe(state);
});
