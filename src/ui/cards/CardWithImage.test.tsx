/*
 * Checks which tools offer a source, and that pressing the icon opens it instead of the tool.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { renderScreen } from '@/testing/renderScreen';
import { CardWithImage } from './CardWithImage';

// The card offers sources on iOS only, so the tests fix the platform.
jest.mock('@/platform/device', () => ({ device: { os: 'ios' } }));

test('the source of a tool is found under its English name, whatever the title', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const open = jest.fn();
  renderScreen(<CardWithImage titleLine1="বিএমআই ক্যালকুলেটর" toolName="BMI Calculator" onTextPress={open} />);
  fireEvent.press(screen.getByLabelText('More information'));
  expect(openURL).toHaveBeenCalledWith(expect.stringContaining('bmi'));
  // The icon lies inside the pressable card, whose own handler must stay silent.
  expect(open).not.toHaveBeenCalled();
});

test('the blood-sugar card names no source', () => {
  // With iOS still set, only `toolName` can hide the icon.
  renderScreen(<CardWithImage titleLine1="রক্তে শর্করা" toolName="Blood Sugar Level Tracker" />);
  expect(screen.queryByLabelText('More information')).toBeNull();
});
