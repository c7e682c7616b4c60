import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { Button } from './Button';
import { OrvantaButton } from './OrvantaButton';

test.each([
  ['OrvantaButton', (onPress: () => void) => <OrvantaButton text="Save" onPress={onPress} />, 1],
  ['a disabled OrvantaButton', (onPress: () => void) => <OrvantaButton text="Save" isDisabled onPress={onPress} />, 0],
  ['Button', (onPress: () => void) => <Button text="Save" onPress={onPress} />, 1],
  ['a loading Button', (onPress: () => void) => <Button text="Save" loading onPress={onPress} />, 1],
  ['a disabled Button', (onPress: () => void) => <Button text="Save" disabled onPress={onPress} />, 0],
])('%s is found by its text', (_name, button, times) => {
  const onPress = jest.fn();
  renderScreen(button(onPress));
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(times);
});
