import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { listen } from '@/base/events';
import type { UserProfile } from '@/base/profile';
import type { useAuth } from '@/state/AuthProvider';
import { liveSandbox } from '@/testing/liveSandbox';
import type { useSaveMember } from './useSaveMember';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useIsFocused: () => true,
}));
jest.mock('@/platform/formFile', () => ({
  withFile: async () => {
    throw new Error('The photo is unreadable.');
  },
}));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let auth: ReturnType<typeof useAuth>;
let save: ReturnType<typeof useSaveMember>;
let amina: UserProfile;
let toast: jest.SpyInstance;
const rina = { firstName: 'Rina', dob: '03/15/1990', relationship: 'Mother', gender: 'Female', feet: '', inch: '' };
const unsaved = { type: 'error', text1: 'Unable to save family member details' };

/** The list, and the saving of the form that opens over it. */
async function start() {
  const { default: ListFamilyMembers } = await import('./ListFamilyMembers');
  const { renderScreen } = await import('@/testing/renderScreen');
  const { useAuth: useSignedIn } = await import('@/state/AuthProvider');
  const { useSaveMember: useSave } = await import('./useSaveMember');
  function Page() {
    auth = useSignedIn();
    save = useSave();
    return <ListFamilyMembers route={{ params: undefined }} />;
  }
  renderScreen(<Page />);
  await act(async () => auth.setProfile(amina));
  await screen.findByText('Tania Rahman');
}

async function removeTania() {
  fireEvent.press(screen.getByText('Tania Rahman'));
  fireEvent.press(await screen.findByRole('button', { name: 'Remove' }));
}

beforeAll(async () => {
  sandbox = await liveSandbox();
  const { OrvantaToast } = await import('@/ui/feedback/OrvantaToast/OrvantaToast');
  toast = jest.spyOn(OrvantaToast, 'show');
  const { secureStore } = await import('@/platform/secureStore');
  const { signedInStore } = await import('../../../../sandbox/sessions');
  const { accounts } = await import('../../../../sandbox/data/accounts');
  amina = { ...accounts.find(({ login }) => login === 'amina@example.test')?.profile };
  await secureStore.set('@Token', signedInStore('amina@example.test')['secure:@Token']);
  await secureStore.set('@Issuer', 'PING');
});
afterAll(() => sandbox.close());
beforeEach(async () => {
  await sandbox.reset();
  toast.mockClear();
});

test('a new member without an id is a failed save', async () => {
  await start();
  await sandbox.stubResponse({ method: 'POST', path: '*/associate', status: 200, body: {} });
  await act(async () => expect(await save(rina)).toBeUndefined());
  expect(toast).toHaveBeenCalledWith(unsaved);
});

test('a member is listed even if the photo upload fails', async () => {
  await start();
  await act(async () => void (await save(rina, { picked: { path: 'rina.jpg', mime: 'image/jpeg' } })));
  expect(toast).toHaveBeenCalledWith(unsaved);
  await screen.findByText('Rina');
});

test('a save that ends after the form was closed does not navigate, but refreshes the lists', async () => {
  await start();
  const heard = jest.fn();
  const stop = listen('refreshMemberList', heard);
  const saving = save(rina);
  screen.unmount();
  expect(await saving).toBeUndefined();
  expect(heard).toHaveBeenCalled();
  stop();
});

test('a late blood sugar summary does not overwrite what was saved since the removal', async () => {
  await start();
  await sandbox.stubResponse({ method: 'GET', path: '*/blood-sugar-tracker', hold: true });
  await removeTania();
  await screen.findByText('Add your family members to Vitalis');
  await act(async () => auth.setProfile({ ...amina, weight: 99 }));
  await waitFor(async () => {
    await sandbox.release();
    expect(auth.profile?.bloodSugarTracker).toBeDefined();
  });
  expect(auth.profile?.weight).toBe(99);
});

test('a failed removal shows an error', async () => {
  await start();
  await sandbox.stubResponse({ method: 'DELETE', path: '*', status: 500, body: {} });
  await removeTania();
  await waitFor(() =>
    expect(toast).toHaveBeenCalledWith({ type: 'error', text1: 'This could not be removed. Please try again.' }),
  );
});
