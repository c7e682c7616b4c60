/*
 * Calls the audit function with the request layer mocked and compares the bodies it hands to
 * `call`.
 */
import { waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { call } from '@/services/requests/call';
import { useUserAduitActivities } from './useUserAduitActivities';

jest.mock('@/services/requests/call', () => ({ call: jest.fn(async () => {}) }));
/**
 * The body travels in the fourth argument of `call`.
 */
const bodies = () => jest.mocked(call).mock.calls.map(([, , , extras]) => extras?.body);

test("an audit report names the login screen's user, and is not sent without a status", async () => {
  useUserAduitActivities({ identifier: 'amina' });
  useUserAduitActivities({ status: 'Login Failed', identifier: 'amina' });
  // Two reports were made but one body arrives: the one without a status was dropped.
  await waitFor(() => expect(bodies()).toHaveLength(1));
  // From here on the stored identifier is sent in place of the one passed in.
  await keyValueStore.set('@identifierAduit', '10000003');
  useUserAduitActivities({ status: 'Login', identifier: 'amina', uuId: 'U1' });
  await waitFor(() => expect(bodies()).toHaveLength(2));
  expect(bodies()).toMatchObject([
    { status: 'Login Failed', identifier: 'amina', uuId: 'User not login' },
    { status: 'Login', identifier: '10000003', uuId: 'U1' },
  ]);
});
