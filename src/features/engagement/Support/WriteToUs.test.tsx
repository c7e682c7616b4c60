/*
 * Tests the message form through its screen and the rules behind it directly. The long test walks
 * one form through a refused send, a refused upload, a failed request and a retry, so its steps
 * depend on each other's state. The tables below it cover validation, the size limit, size texts
 * and the splitting of office addresses.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type PickedDocument, pickDocuments } from '@/platform/documentPicker';
import { writeToSupport } from '@/services/requests/support';
import { openByName } from '@/state/navigation';
import { renderScreen } from '@/testing/renderScreen';
import { officeAddress } from './addressLines';
import { fits, messageSchema, sizeText } from './messageRules';
import WriteToUs from './WriteToUs';

// The picker, the request and the navigation are replaced, so the test decides their results and
// can inspect the calls.
jest.mock('@/platform/documentPicker', () => ({ pickDocuments: jest.fn() }));
jest.mock('@/services/requests/support', () => ({ writeToSupport: jest.fn() }));
jest.mock('@/state/navigation', () => ({ openByName: jest.fn(), goBack: jest.fn() }));

/**
 * The uri follows from the name, so two calls with the same arguments give equal documents.
 */
const document = (name: string, size = 1000): PickedDocument => ({ uri: `file:///${name}`, name, type: '', size });
/**
 * The async `act` lets promises started by the press settle before the next check.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('a message needs a comment or a document, and the consent; a failed send keeps the form', async () => {
  renderScreen(<WriteToUs />);
  fireEvent.changeText(screen.getByLabelText('Full Name'), 'Sita');
  fireEvent.changeText(screen.getByLabelText('Contact No.'), '9800000001');
  fireEvent.changeText(screen.getByLabelText('Contact Email'), 'Sita@Example.org');
  await press('Select an item');
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: 'Query' })));
  // Both messages must appear after one press, although the empty message and the consent are
  // checked in different places.
  await press('Send');
  expect(screen.getByText('Please fill the Comment/feedback/query or upload document.')).toBeTruthy();
  expect(screen.getByText(/^You must agree/)).toBeTruthy();

  // Three documents are over the limit of two, so none is kept. Otherwise the final call would
  // carry more than "a.pdf".
  jest.mocked(pickDocuments).mockResolvedValueOnce([document('a.pdf'), document('b.png'), document('c.png')]);
  await press('Upload Document');
  expect(screen.getByText('File Upload Error')).toBeTruthy();
  await press('Continue');
  jest.mocked(pickDocuments).mockResolvedValueOnce([document('a.pdf')]);
  await press('Upload Document');
  expect(screen.queryByText(/^Please fill the Comment/)).toBeNull();
  await act(async () => fireEvent.press(screen.getByRole('checkbox')));

  // Rejects one call. The retry then gets the bare mock's undefined, which counts as success.
  jest.mocked(writeToSupport).mockRejectedValueOnce(new Error('offline'));
  await press('Send');
  expect(screen.getByText('Something went wrong.')).toBeTruthy();
  expect(openByName).not.toHaveBeenCalled();
  await press('Retry');
  // The last call is the retry, so equal fields and documents prove that the failure cleared
  // nothing.
  expect(jest.mocked(writeToSupport).mock.lastCall).toEqual([
    {
      name: 'Sita',
      mobileNumber: '9800000001',
      emailId: 'Sita@Example.org',
      categoryType: 'Query',
      comments: '',
      agreeTnc: true,
    },
    [document('a.pdf')],
  ]);
  expect(openByName).toHaveBeenCalledWith('WriteToUsSuccess');
});

// Each row spoils one field of a valid message. The e-mail rows show that endings of one and of
// six letters are refused.
test.each([
  [{ mobileNumber: '980000000' }, 'Please enter a valid mobile number'],
  [{ emailId: 'sita@example.o' }, 'Please enter a valid email address'],
  [{ emailId: 'sita@example.online' }, 'Please enter a valid email address'],
  [{ name: '' }, 'This field is required'],
])('validation rejects %j', (wrong, message) => {
  const right = {
    name: 'Sita',
    mobileNumber: '9800000001',
    emailId: 'SITA@example.org',
    categoryType: 'Query',
    comments: '',
    agreeTnc: true,
  };
  // The unspoiled message has to pass, or the failure below could come from another field.
  expect(messageSchema.safeParse(right).success).toBe(true);
  expect(messageSchema.safeParse({ ...right, ...wrong }).error?.issues.map((issue) => issue.message)[0]).toBe(message);
});

// 4,000,000 + 1,000,000 bytes is exactly the limit and passes, while one byte more fails.
test('attachments may total five million bytes', () => {
  expect([fits([document('a', 4e6), document('b', 1e6)]), fits([document('a', 4e6), document('b', 1e6 + 1)])]).toEqual([
    true,
    false,
  ]);
});

// A kilobyte is 1000 bytes here. 999 rounds up to 1 KB, and exactly a million is still given in
// KB.
test.each([
  [1500, '1.5 KB'],
  [999, '1 KB'],
  [1_000_000, '1,000 KB'],
  [2_500_000, '2.5 MB'],
  [undefined, '0 KB'],
])('formats %s bytes as %s', (bytes, text) => {
  expect(sizeText(bytes)).toBe(text);
});

// The office name leads the address. "Ward 3" is no post box, so it joins the address and leaves
// the post box empty.
test.each([
  ['PO Box: 4512', 'Pokhara, Lakeside 6', '4512'],
  ['Ward 3', 'Pokhara, Lakeside 6, Ward 3', ''],
  ['', 'Pokhara, Lakeside 6', ''],
])('splits the second address line %j into address and post box', (addressLine2, address, postBox) => {
  expect(officeAddress({ name: 'Pokhara', addressLine1: 'Lakeside 6', addressLine2 })).toEqual({ address, postBox });
});
