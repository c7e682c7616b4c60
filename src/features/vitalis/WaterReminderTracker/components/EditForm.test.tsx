import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { saveReminder } from '../records';
import { EditForm } from './EditForm';
import { useReminderForm } from './useReminderForm';

jest.mock('../records', () => ({ saveReminder: jest.fn() }));
jest.mock('@/services/requests/water', () => ({ waterReminderLogSave: () => Promise.reject(new Error()) }));

const row = {
  id: 1,
  reminder: 1,
  reminderoffonfulfilled: 1,
  starttime: '08:00 AM',
  endtime: '10:00 PM',
  interval: '2',
};
const onSaved = jest.fn();
afterEach(() => OrvantaToast.onPress()); // its timer would outlive the test
const Page = () => (
  <>
    <EditForm {...useReminderForm(row)} kind="edit" onSaved={onSaved} />
    <ToastPopup />
  </>
);

test('a failed save shows no success message, and can be retried', async () => {
  jest.mocked(saveReminder).mockRejectedValueOnce(new Error('disk full')).mockResolvedValue(undefined);
  renderScreen(<Page />);
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  save();
  expect(await screen.findByText('Your reminder could not be saved. Please try again.')).toBeTruthy();
  expect(onSaved).not.toHaveBeenCalled();
  save();
  save();
  await waitFor(() => expect(onSaved).toHaveBeenCalledTimes(1));
  expect(screen.getByText('Water Reminder Data Updated ')).toBeTruthy();
  expect(saveReminder).toHaveBeenCalledTimes(2);
});
