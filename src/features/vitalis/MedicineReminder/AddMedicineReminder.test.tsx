import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import AddMedicineReminder from './AddMedicineReminder';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 17, 43) }));
afterEach(() => jest.useRealTimers());

const enter = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the end date must be in the future; the start date can be any day', () => {
  renderScreen(<AddMedicineReminder />);
  enter('Medicine Start Date', '30/02/2026');
  expect(screen.getByText('Invalid date format.')).toBeTruthy();
  enter('Medicine Start Date', '01/02/2020');
  enter('Medicine End Date', '10/03/2026');
  expect(screen.getByText('End date must be tomorrow or in the future.')).toBeTruthy();
  enter('Medicine End Date', '11/03/2026');
  expect(screen.queryByText(/date format|End date must/)).toBeNull();
});

test("removes reminders, and adds one at eight o'clock plus the current minute", () => {
  renderScreen(<AddMedicineReminder />);
  for (const time of ['02:00 PM', '08:00 AM', '09:00 PM']) press(`Remove ${time}`);
  expect(screen.getByText('No reminder added yet')).toBeTruthy();
  press('Add More Reminder');
  expect(screen.getByRole('button', { name: '08:43 AM' })).toBeTruthy();
});
