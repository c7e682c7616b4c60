import { Keyboard } from 'react-native';

export function dismissKeyboard() {
  Keyboard.dismiss();
}
