import { act, renderHook } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { getData, postData } from '@/services/httpClient';
import { AuthProvider, useAuth } from './AuthProvider';

jest.mock('@/services/httpClient', () => ({ getData: jest.fn(), postData: jest.fn() }));
const answer = (status: number, data: unknown) => ({ status, data: { data } }) as never;

async function start(token?: string) {
  await keyValueStore.remove('@AuthData');
  if (token) await secureStore.set('@Token', token);
  else await secureStore.remove('@Token');
  const { result } = renderHook(useAuth, { wrapper: AuthProvider });
  await act(async () => {});
  return result;
}

test('a stored token signs the user in, without a profile until the dashboard loads it', async () => {
  expect((await start('token')).current).toMatchObject({ isLoggedIn: true, profile: null });
  expect((await start()).current).toMatchObject({ isLoggedIn: false, profile: undefined });
});

test("a feature's first visit is noted once, whatever its letter case", async () => {
  const auth = await start();
  act(() => auth.current.updateActivityStatus('Health Mart'));
  expect(auth.current.profile).toBeUndefined();
  act(() => auth.current.setProfile({ uuid: 'U1' }));
  act(() => auth.current.updateActivityStatus('Free Doctor Consultation', 'Doctor consultation'));
  act(() => auth.current.updateActivityStatus('BMI Calculator'));
  act(() => auth.current.updateActivityStatus('bmi calculator'));
  expect(auth.current.profile?.userActivityDetails).toEqual([
    { categoryName: 'Free Doctor Consultation', subCategories: 'Doctor consultation', visited: true },
    { categoryName: 'BMI Calculator', subCategories: 'Disclaimer', visited: true },
  ]);
});

test('the older login stores its session, and its logout clears it even without a server', async () => {
  const auth = await start();
  jest.mocked(postData).mockResolvedValueOnce(answer(200, { transactionId: 'T1' }));
  await act(() => auth.current.login('amina', 'Sunrise42'));
  jest.mocked(postData).mockResolvedValueOnce(answer(200, { Token: 'access', refresh_token: 'refresh' }));
  jest.mocked(getData).mockResolvedValueOnce(answer(200, { user: { userName: 'amina' } }));
  await act(() => auth.current.verifyOtp(undefined, '123456'));
  expect(jest.mocked(postData).mock.lastCall?.[1]).toEqual({ transactionId: 'T1', otp: '123456' });
  expect(await secureStore.get('@Token')).toBe('access');
  expect(auth.current).toMatchObject({ isLoggedIn: true, isLoading: false, profile: { userName: 'amina' } });

  jest.mocked(postData).mockRejectedValueOnce(new Error('offline'));
  await act(() => auth.current.logout());
  expect([await secureStore.get('@Token'), await keyValueStore.get('@AuthData')]).toEqual([null, null]);
  expect(auth.current).toMatchObject({ isLoggedIn: false, isLoading: false, profile: null });
});

test('useAuth throws outside its provider', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderHook(useAuth)).toThrow('useAuth must be used within an AuthProvider');
});
