import { screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { UserProfile } from '@/base/profile';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { useAuth } from '@/state/AuthProvider';
import { renderScreen } from '@/testing/renderScreen';
import { HeaderHomeTol } from './HeaderHomeTol';

function SignedIn({ profile }: { profile: UserProfile }) {
  const { setProfile } = useAuth();
  useEffect(() => setProfile(profile), []);
  return <HeaderHomeTol isLoggedIn />;
}

const upgrade = 'Upgrade Membership';
const create = 'Create Account';

test.each<[string, UserProfile, string | undefined]>([
  ['ping', { membership: 'Standard' }, upgrade],
  ['PING', { membership: 'Standard', elevatedMembership: { elevatedMembership: 'PREMIUM' } }, upgrade],
  ['PING', { membership: 'Premium' }, undefined],
  ['VITALIS', { membership: 'Basic', policyHolderFlag: 'NON_POLICY' }, create],
  ['VITALIS', { membership: 'Basic', policyHolderFlag: 'PERSONAL' }, undefined],
])('with the issuer %s and the profile %j, the header offers: %s', async (issuer, profile, offer) => {
  await secureStore.set('@Issuer', issuer);
  await keyValueStore.set('@givenName', 'Shahabuddin Ahmed');
  renderScreen(<SignedIn profile={profile} />);
  await waitFor(() => expect(screen.getByText('Welcome Shahabuddi...')).toBeTruthy());
  const offered = [upgrade, create].filter((name) => screen.queryByRole('button', { name }));
  expect(offered).toEqual(offer ? [offer] : []);
});
