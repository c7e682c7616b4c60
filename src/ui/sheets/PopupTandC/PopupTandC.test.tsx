/*
 * Opens and closes the disclaimer twice per language, to check the numbering and both ways out of
 * the sheet.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { PopupTandC } from './PopupTandC';

/**
 * Twelve, so that the last number has two digits and shows how `toBanglaNumber` treats more than
 * one.
 */
const paragraphs = Array.from({ length: 12 }, (_, index) => ({ content: `Paragraph ${index + 1}` }));

test.each([
  ['en', '12.', 'Close'],
  ['bd', '১২|', 'বন্ধ করুন'],
])('in %s the paragraphs are numbered and only their own buttons close them', async (language, last, close) => {
  renderScreen(<PopupTandC disclaimerModalContent={paragraphs} modalButtonText="Done" />, { language });
  // The second round also proves that the sentence can open the paragraphs again after the cross
  // closed them.
  for (const name of [close, 'Done']) {
    fireEvent.press(screen.getByRole('button', { name: 'I agree to the Disclaimer of Kestrel services.' }));
    expect(screen.getByText(last)).toBeTruthy();
    fireEvent.press(screen.getByTestId('customModal-backdrop-btn'));
    fireEvent.press(screen.getByRole('button', { name }));
    await waitFor(() => expect(screen.queryByText('Paragraph 1')).toBeNull());
  }
});
