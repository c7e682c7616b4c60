import { act, renderHook } from '@testing-library/react-native';
import { announceUserChange } from '@/base/userChange';
import { RegistrationProvider, useRegistration } from './RegistrationProvider';

test("the record outlives the registration's own login, and no other login or logout", async () => {
  const { result } = renderHook(useRegistration, { wrapper: RegistrationProvider });
  act(() => result.current.setData({ uuid: 'r1', firstname: 'Rahim' }));
  await act(() => result.current.keepingRecord(async () => announceUserChange()));
  expect(result.current.regData).toMatchObject({ uuid: 'r1', firstname: 'Rahim' });
  act(announceUserChange);
  expect([result.current.regData.uuid, result.current.getData()?.firstname]).toEqual(['', undefined]);
});
