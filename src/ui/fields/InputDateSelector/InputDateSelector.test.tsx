/*
 * Drives the date and time fields as a user would, and checks both the text on screen and the
 * values handed to the callback. `Selector` plays the form: it stores each reported date and
 * passes it back as `value`, so typing also runs through the field's handling of returned values.
 * The time wheel is replaced by a mock that captures its callback, which lets a test turn it by
 * hand.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { TimeWheelProps } from '@/platform/timeWheelTypes';
import { renderScreen } from '@/testing/renderScreen';
import { InputDatePicker } from '../InputDatePicker';
import { InputDateSelector } from './InputDateSelector';

/**
 * Jest hoists `jest.mock` above the imports and lets its factory use outer variables only when
 * their names start with `mock`.
 */
let mockTurn: TimeWheelProps['onTurn'] | undefined;
jest.mock('@/platform/TimeWheel', () => ({
  TimeWheel: ({ onTurn }: TimeWheelProps) => {
    mockTurn = onTurn;
    return null;
  },
}));

const handed = jest.fn();
beforeEach(() => handed.mockClear());

const entry = () => screen.getByLabelText('Born');
/** Types the texts one after the other and returns what the field showed. */
const type = (...texts: string[]) =>
  texts.map((text) => {
    fireEvent.changeText(entry(), text);
    return entry().props.value;
  });

function Selector({ start = '', maximumDate = '' }) {
  const [value, setValue] = useState(start);
  const change = (date: string) => {
    handed(date);
    setValue(date);
  };
  return <InputDateSelector label="Born" value={value} onChange={change} maximumDate={maximumDate} />;
}

test('typed digits are formatted as a date and reported month first', () => {
  renderScreen(<Selector />);
  const typed = ['1', '12', '120', '12/05', '12/05.', '12/052', '12/05/20', '12/05/202', '12/05/2024'];
  const shown = ['1', '12', '12/0', '12/05', '12/05', '12/05/2', '12/05/20', '12/05/202', '12/05/2024'];
  expect(type(...typed)).toEqual(shown);
  // Texts of one or two characters are reported as they stand, those of three to nine are not, and
  // the full date has its day and month swapped.
  expect(handed.mock.calls.flat()).toEqual(['1', '12', '05/12/2024']);
});

test('shortening a date clears the value once and keeps the typed text', () => {
  renderScreen(<Selector start="05/12/1990" />);
  expect(entry().props.value).toBe('12/05/1990');
  expect(type('12/05/199', '12/05/19')).toEqual(['12/05/199', '12/05/19']);
  // Going from ten characters to nine reports "" once; from nine to eight there is no date left to
  // clear. The "" that comes back as `value` matches the last report, so it does not wipe the
  // typed text.
  expect(handed.mock.calls).toEqual([['']]);
});

test('a day that does not exist stays as it was typed', () => {
  renderScreen(<Selector />);
  expect(type('31022024')).toEqual(['31/02/2024']);
  // Day and month are swapped as text, without asking the calendar whether 31 February exists.
  expect(handed).toHaveBeenLastCalledWith('02/31/2024');
});

test('the form can set another date, also the one before', () => {
  const { rerender } = renderScreen(<InputDateSelector label="Born" value="05/12/1990" />);
  // The third value has no month 25, so it cannot be read month first and is shown unchanged.
  for (const [value, shown] of [
    ['01/02/2000', '02/01/2000'],
    ['05/12/1990', '12/05/1990'],
    ['25/12/1990', '25/12/1990'],
    ['', ''],
  ]) {
    rerender(<InputDateSelector label="Born" value={value} />);
    expect(entry().props.value).toBe(shown);
  }
});

test('the picker reports the date as displayed, and no value when it is cleared', () => {
  renderScreen(<InputDatePicker label="Born" onChange={handed} />);
  type('1', '12/05/2024', '12/05/202', '');
  // "1" is incomplete and reports nothing. Breaking the full date reports undefined, and emptying
  // the field does so again.
  expect(handed.mock.calls.flat()).toEqual(['12/05/2024', undefined, undefined]);
});

test('a day is picked from the calendar, by year, month and day', () => {
  renderScreen(<Selector start="05/12/1990" maximumDate="06/15/2024" />);
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  press('Open calendar');
  expect(screen.getByRole('button', { name: '12 May, 1990' })).toBeSelected();
  press('May 1990');
  press('2024');
  // July lies wholly after the maximum, whereas June stays open because its first 15 days are
  // allowed.
  expect(screen.getByRole('button', { name: 'July' })).toBeDisabled();
  press('June');
  expect(screen.getByRole('button', { name: '16 June, 2024' })).toBeDisabled();
  press('15 June, 2024');
  expect(handed.mock.calls).toEqual([['06/15/2024']]);
  expect(screen.getByDisplayValue('15/06/2024')).toBeTruthy();
});

test('a time is reported as displayed once it is confirmed', () => {
  renderScreen(<InputDateSelector mode="time" label="At" value="08:00 AM" onChange={handed} />);
  fireEvent.press(screen.getByRole('button', { name: 'At, 08:00 AM' }));
  // Months count from zero here, but just the 21:05 matters, as the pattern drops the date.
  act(() => mockTurn?.(new Date(2026, 2, 10, 21, 5)));
  expect(handed).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(handed.mock.calls).toEqual([['09:05 PM']]);
});
