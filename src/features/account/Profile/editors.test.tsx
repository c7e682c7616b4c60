/*
 * Tests the editors as a user meets them: it finds fields by label, enters text, presses the save
 * button and checks what reaches the callbacks. The close and save mocks are shared by the tests.
 * As close is a mock, the editor stays on the screen after closing, so a test can go on typing in
 * it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { Dob } from './Dob';
import { Email } from './Email';
import { SecondaryNumber } from './SecondaryNumber';

const save = jest.fn();
const close = jest.fn();
// The mocks live as long as the module, so calls from one test would otherwise count in the next.
beforeEach(() => {
  save.mockClear();
  close.mockClear();
});

const field = (label: string) => screen.getByLabelText(label);
const pressSave = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));

/**
 * Accepts only the grouping 4-3-3, so ungrouped digits pass only if the editor regroups them
 * before the check.
 */
const rule = { pattern: { value: /^1\d{3}\s\d{3}\s\d{3}$/, message: 'Wrong' } };
const openNumber = (value = '') =>
  renderScreen(<SecondaryNumber value={value} rules={rule} showMainPage={close} onSaveSecondaryNumber={save} />);
/** Types the letters one after the other, "<" deletes one. */
function type(keys: string) {
  for (const key of keys) {
    // Read anew for each key, because the editor may have regrouped the text after the last one.
    const { value } = field('Secondary Number').props;
    fireEvent.changeText(field('Secondary Number'), key === '<' ? value.slice(0, -1) : value + key);
  }
  return field('Secondary Number').props.value;
}

test('a number is grouped while it is typed', () => {
  openNumber();
  expect(type('1711555666')).toBe('1711 555 666');
  pressSave();
  expect(save).toHaveBeenCalledWith('+8801711555666');
});

test('a pasted number is grouped, also when it replaces another', () => {
  // Opens with a stored number, so the paste replaces a text instead of filling an empty field.
  openNumber('+880 1811000003');
  fireEvent.changeText(field('Secondary Number'), '1711555666');
  expect(field('Secondary Number').props.value).toBe('1711 555 666');
});

test('a valid number with wrong grouping is saved', () => {
  openNumber('+880 1811000003');
  // Deletes eight characters and types six digits. The digits are then right but the spaces are
  // not, so the rule would refuse the text as shown.
  expect(type('<<<<<<<<555666')).not.toBe('1811 555 666');
  pressSave();
  expect(save).toHaveBeenCalledWith('+8801811555666');
});

test('an empty or blank number closes the editor, a short one shows an error', () => {
  openNumber();
  pressSave();
  // A single space counts as empty, so this press closes the editor as the first one did.
  type(' ');
  pressSave();
  expect(close).toHaveBeenCalledTimes(2);
  type('171');
  pressSave();
  expect(screen.getByText('Wrong')).toBeTruthy();
  expect(save).not.toHaveBeenCalled();
});

test('the space after a suggested e-mail address is trimmed', () => {
  // The pattern refuses whitespace, so the address is saved only if the space is gone before the
  // check.
  const rules = { pattern: { value: /^\S+$/, message: 'Wrong' } };
  renderScreen(<Email value="" rules={rules} showMainPage={close} onSaveEmail={save} />);
  fireEvent.changeText(field('Email'), 'amina@example.com ');
  pressSave();
  expect(save.mock.calls).toEqual([['amina@example.com']]);
});

test('a date of birth is saved only when newly entered and complete', () => {
  const rules = {
    required: { value: true, message: 'Missing' },
    validate: { value: (date: string) => date.length === 10, message: 'Not a date' },
  };
  renderScreen(<Dob value="14/02/1996" rules={rules} showMainPage={close} onSaveDob={save} />);
  // The stored date is still unchanged, so this press must not save it.
  pressSave();
  // Nine characters, one short of what the rule asks for.
  fireEvent.changeText(field('Date of Birth'), '14/02/199');
  pressSave();
  expect(screen.getByText('Not a date')).toBeTruthy();
  expect(save).not.toHaveBeenCalled();
  fireEvent.changeText(field('Date of Birth'), '14/02/1995');
  pressSave();
  // Exactly one call, with the day and month swapped: 14/02/1995 is entered and 02/14/1995 saved.
  expect(save.mock.calls).toEqual([['02/14/1995']]);
});
