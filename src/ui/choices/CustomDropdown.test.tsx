/*
 * Drives the dropdown through a small parent that feeds each reported value back as
 * `defaultValue`, as a form would. The option values are English and the labels Bengali, so the
 * checks can tell what is reported from what is shown.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderScreen } from '@/testing/renderScreen';
import { CustomDropdown } from './CustomDropdown';

/**
 * Shared by the tests in this file, hence the clearing before each one.
 */
const chosen = jest.fn();
beforeEach(() => chosen.mockClear());

/**
 * `start` plays the part of a stored value.
 */
function Relationship({ start = '' }) {
  const [value, setValue] = useState(start);
  const [words, setWords] = useState('');
  return (
    <CustomDropdown
      label="Relationship"
      data={[
        { value: 'Son', label: 'ছেলে' },
        { value: 'Other', label: 'অন্যান্য' },
      ]}
      defaultValue={value}
      onSelect={(next) => {
        chosen(next);
        setValue(next);
      }}
      captureAdditionalInformationOption="Other"
      showAdditionalInformationField
      additionalFieldLabel="Describe"
      additionalFieldValue={words}
      onAdditionalFieldValueChange={setWords}
    />
  );
}
/**
 * Looked up afresh on each use, so the checks see the latest render.
 */
const field = () => screen.getByTestId('myDropdown');
const press = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

test('an ordinary option closes the list and shows in the user’s language', () => {
  renderScreen(<Relationship />);
  fireEvent.press(field());
  press('ছেলে');
  // The value is reported, not the label.
  expect(chosen.mock.calls).toEqual([['Son']]);
  expect(field()).toHaveAccessibleName('Relationship, ছেলে');
  expect(field()).toBeCollapsed();
});

test('"Other" accepts free text', () => {
  renderScreen(<Relationship />);
  fireEvent.press(field());
  press('অন্যান্য');
  // Confirms with no words typed. The dropdown then reports "Other: " but shows the plain option's
  // label.
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(field()).toHaveAccessibleName('Relationship, অন্যান্য');
  fireEvent.press(field());
  fireEvent.changeText(screen.getByLabelText('Describe'), 'Cousin');
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  // The first entry comes from choosing the option, the next two from pressing Done without and
  // with words.
  expect(chosen.mock.calls.flat()).toEqual(['Other', 'Other: ', 'Other: Cousin']);
  expect(field()).toHaveAccessibleName('Relationship, Other: Cousin');
});

test('a stored description is shown and can be changed', () => {
  renderScreen(<Relationship start="Other: Aunt" />);
  expect(field()).toHaveAccessibleName('Relationship, Other: Aunt');
  fireEvent.press(field());
  // The part before the colon picks the option, which is why the radio is checked although no
  // option has the value "Other: Aunt".
  expect(screen.getByRole('radio', { name: 'অন্যান্য' })).toBeChecked();
  expect(screen.getByLabelText('Describe')).toBeTruthy();
});
