/*
 * Checks PathwayInformation on its own: which tier is marked as current, which plan links are
 * offered, which services can be pressed, and the eligibility text shown when there are no plan
 * links.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { PathwayInformation } from './PathwayInformation';

const onViewDetails = jest.fn();
const onServiceClick = jest.fn();
const lifeCard = { name: 'Life Card', nameInBd: 'লাইফ কার্ড', url: 'x' };
const texts = { viewDetailsTitle: 'View Details', currentTierText: 'Current Tier' };
/**
 * Reads the label from whichever prop holds it, aria-label or accessibilityLabel, and keeps the
 * links in render order.
 */
const links = () => screen.queryAllByRole('link').map(({ props }) => props['aria-label'] ?? props.accessibilityLabel);

// Tiers match only in capitals: the 'Standard' row gets no badge and is offered both plans, just
// as an unknown tier would be.
test.each([
  ['BASIC', 1, ['View Details: Standard', 'View Details: Premium']],
  ['STANDARD', 1, ['View Details: Premium']],
  ['Standard', 0, ['View Details: Standard', 'View Details: Premium']],
])("%s: marks the member's tier and offers the plans of higher tiers", (tier, badges, offered) => {
  renderScreen(<PathwayInformation {...texts} tier={tier} isViewDetails onViewDetails={onViewDetails} />);
  expect(screen.queryAllByText('Current Tier')).toHaveLength(badges);
  expect(links()).toEqual(offered);
  fireEvent.press(screen.getByRole('link', { name: 'View Details: Premium' }));
  expect(onViewDetails).toHaveBeenLastCalledWith('PREMIUM');
});

test("a service with a URL renders as a link in the user's language", () => {
  // Only the service with a url may react: pressing the second one, which has none, must add no
  // call.
  const premiumData = [lifeCard, { name: 'Offers', nameInBd: 'অফার' }];
  renderScreen(<PathwayInformation Language premiumData={premiumData} onServiceClick={onServiceClick} />);
  fireEvent.press(screen.getByRole('link', { name: 'লাইফ কার্ড' }));
  fireEvent.press(screen.getByText('অফার'));
  expect(onServiceClick.mock.calls).toEqual([[lifeCard]]);
});

test('without plan links, each tier explains who is eligible', () => {
  renderScreen(<PathwayInformation diamondData={['Everything']} showInfoCircle={false} />);
  fireEvent.press(screen.getByRole('button', { name: 'More information: Diamond' }));
  expect(screen.getByText(/Rs. 20 Lakhs/)).toBeTruthy();
});
