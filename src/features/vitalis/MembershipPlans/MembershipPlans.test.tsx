import { act, fireEvent, screen } from '@testing-library/react-native';
import type { UserProfile } from '@/base/profile';
import { useAuth } from '@/state/AuthProvider';
import { renderScreen } from '@/testing/renderScreen';
import MembershipPlans from './MembershipPlans';

const mockOpened = jest.fn();
jest.mock('@/state/navigation', () => ({ open: (...target: unknown[]) => mockOpened(...target) }));
jest.mock('@/platform/WebView', () => ({ WebView: () => null }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

beforeEach(() => mockOpened.mockClear());

async function show(profile: UserProfile, params?: object) {
  let auth: ReturnType<typeof useAuth> | undefined;
  function Page() {
    auth = useAuth();
    return <MembershipPlans route={{ key: '', name: '', params } as never} />;
  }
  renderScreen(<Page />);
  await act(async () => auth?.setProfile(profile));
}
function next() {
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  return mockOpened.mock.calls.map(([, { membership }]) => membership);
}
const raised = { elevatedMembership: 'Standard' };

test.each<[string, UserProfile, object | undefined, number, string[]]>([
  ['a Basic member gets two, with none preselected', { membershipType: 'Basic' }, undefined, 2, []],
  ['a route parameter preselects one', { membershipType: 'Basic' }, { membership: 'Standard' }, 2, ['Standard']],
  ['a Standard member gets Premium', { membershipType: 'Standard' }, undefined, 1, ['Premium']],
  [
    'an elevated member coming from the life card gets Premium',
    { membershipType: 'Basic', elevatedMembership: raised },
    { routeName: 'LifeCard' },
    1,
    ['Premium'],
  ],
  ['a Premium member gets none', { membershipType: 'Premium' }, undefined, 0, []],
])('offers only higher plans: %s', async (_rule, profile, params, cards, wanted) => {
  await show(profile, params);
  expect(screen.queryAllByRole('radio')).toHaveLength(cards);
  expect(next()).toEqual(wanted);
});

test('continues with the selected card, and each card lists its qualifying plans', async () => {
  await show({ membershipType: 'Basic' });
  fireEvent.press(screen.getAllByRole('radio')[1] as never);
  expect(next()).toEqual(['Premium']);
  fireEvent.press(screen.getByRole('button', { name: 'Learn more: Standard' }));
  expect(screen.getByText('Plans on the Standard Membership')).toBeTruthy();
  expect(screen.getByRole('link', { name: /Life Growth Plan \(Gold\)/ })).toBeTruthy();
});
