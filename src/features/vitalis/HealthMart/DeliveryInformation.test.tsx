/*
 * Tests the delivery form through its labels and its submit button, as a member would use it. The
 * table checks the message that each typed value produces, and the last test checks that
 * navigation waits for three valid fields.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { open } from '@/state/navigation';
import { renderScreen } from '@/testing/renderScreen';
import DeliveryInformation from './DeliveryInformation';

// The mock is shared by all tests and not reset here. The table's cases never submit, so the later
// check that nothing was opened still holds.
jest.mock('@/state/navigation', () => ({ open: jest.fn() }));

/**
 * The asynchronous `act` lets the form's validation, which finishes in a promise, update the
 * screen before the next assertion.
 */
const type = (label: string, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByLabelText(label), text));
const submit = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Submit Order' })));

const name = 'Full Name';
const number = 'Mobile Number';
const address = 'Enter full address';
/**
 * Has to match every message in the table: one with other wording would be missed and read as no
 * error.
 */
const messages = /required|Please enter|Limit/;

// `undefined` expects no message. The long name is one character over its limit of 60, and '1711
// 555 66' has nine digits, one too few.
test.each([
  [name, 'Rahim Khan', undefined],
  [name, ' ', undefined],
  [name, 'A'.repeat(61), 'Please enter within 60 alphabetical characters.'],
  [name, 'Rahim 2', 'Please enter letters only(A-Z,a-z).'],
  [number, '1711555666', undefined],
  [number, '2711 555 666', 'Please enter a valid mobile number.'],
  [number, '1711 555 66', 'Please enter a valid mobile number.'],
  [address, 'House 1, Road 2, ঢাকা', undefined],
  [address, 'A'.repeat(500), 'You have reached the Character Limit'],
])('validating %s "%s" gives %s', async (label, text, message) => {
  renderScreen(<DeliveryInformation />);
  await type(label, text);
  // Comparing the whole list also fails the test if a second message appears.
  expect(screen.queryAllByText(messages).map(({ props }) => props.children)).toEqual(message ? [message] : []);
});

test('the summary opens once every field is valid', async () => {
  renderScreen(<DeliveryInformation />);
  await submit();
  // One message for each of the three untouched fields.
  expect(screen.getAllByText('This field is required.')).toHaveLength(3);
  await type(name, 'Rahim Khan');
  await type(number, '1711 555 666');
  await submit();
  expect(open).not.toHaveBeenCalled();
  await type(address, 'House 1');
  await submit();
  expect(open).toHaveBeenCalledWith('DeliverySummary');
});
