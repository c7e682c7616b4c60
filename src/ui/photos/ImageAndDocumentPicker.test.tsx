/*
 * Checks the attachment sheet through what a user sees and what its callbacks receive, with the
 * platform's photo picker replaced by a mock. Each test sets the picker's answer first, then
 * presses a button or passes a `resumeAction`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pickPhoto } from '@/platform/photoPicker';
import { renderScreen } from '@/testing/renderScreen';
import { ImageAndDocumentPicker } from './ImageAndDocumentPicker';

jest.mock('@/platform/photoPicker', () => ({ pickPhoto: jest.fn() }));
const answer = jest.mocked(pickPhoto);
const photo = { path: 'file:///a.jpg', mime: 'image/jpeg', data: 'AA==' };
/**
 * The async `act` lets the picker's promise and the state updates after it settle before the test
 * goes on.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

// A reset drops the prepared answers as well as the recorded calls, so none leak into the next
// test.
beforeEach(() => answer.mockReset());

test('a photo is reported with its source; cancelling asks for confirmation, and "Proceed" reopens the source', async () => {
  // One list for all callbacks, so that their order is checked too.
  const calls: unknown[] = [];
  renderScreen(
    <ImageAndDocumentPicker
      isVisible
      closeModal={() => calls.push('close')}
      onImageCaptured={(image) => calls.push(image)}
      preserveJourney={(source) => calls.push(source)}
    />,
  );
  answer.mockResolvedValueOnce('cancelled').mockResolvedValueOnce(photo);
  await press('Take Photo');
  expect(calls).toEqual(['close']);
  await press('Proceed');
  expect(answer.mock.calls.map(([source]) => source)).toEqual(['camera', 'camera']);
  expect(calls).toEqual(['close', photo, 'camera']);
});

test('a denied library permission points to the settings, without the cancel confirmation', async () => {
  const closeModal = jest.fn();
  // The custom body returns nothing, which must bring up the standard paragraph.
  renderScreen(
    <ImageAndDocumentPicker isVisible closeModal={closeModal} customGetGalleryErrorAccessText={() => undefined} />,
    { language: 'bd' },
  );
  answer.mockResolvedValueOnce('refused');
  await press('ছবি আপলোড করুন');
  expect(closeModal).toHaveBeenCalledTimes(1);
  screen.getByText('ফটো লাইব্রেরি অ্যাক্সেস করা যাচ্ছে না');
  screen.getByText('সেটিংস > অ্যাপ > Orvanta Vitalis BD > Permissions.');
});

test('a new resumeAction opens its source once', async () => {
  answer.mockResolvedValue('cancelled');
  const picker = (resumeAction: string | null) => (
    <ImageAndDocumentPicker isVisible={false} closeModal={() => {}} resumeAction={resumeAction} />
  );
  const { rerender } = renderScreen(picker('gallery'));
  // The same value again must not reopen the library; only the change to the camera below does.
  await act(async () => rerender(picker('gallery')));
  expect(answer.mock.calls.map(([source]) => source)).toEqual(['gallery']);
  await act(async () => rerender(picker('camera')));
  expect(answer).toHaveBeenCalledTimes(2);
});
