/*
 * Mounts a stack inside another stack, with `useBackKey` active on the inner page, and reads the
 * swipe setting from the rendered native screens of both levels.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { ScreenStackItem } from 'react-native-screens';
import { useBackKey } from './useBackKey';

const Outer = createNativeStackNavigator();
const Inner = createNativeStackNavigator();

function Editor() {
  useBackKey(() => {});
  return null;
}

const nestedPage = (isEditing: boolean) => (
  <NavigationContainer>
    <Outer.Navigator>
      <Outer.Screen name="host">
        {() => (
          <Inner.Navigator>
            <Inner.Screen name="page">{() => isEditing && <Editor />}</Inner.Screen>
          </Inner.Navigator>
        )}
      </Outer.Screen>
    </Outer.Navigator>
  </NavigationContainer>
);

/**
 * An unset `gestureEnabled` counts as swipeable; only an explicit false does not.
 */
const canBeSwiped = () =>
  screen.UNSAFE_getAllByType(ScreenStackItem).map(({ props }) => props.gestureEnabled !== false);

test('swipe-back is off for a screen and its parent navigator while it handles the hardware back button', () => {
  const { rerender } = render(nestedPage(true));
  expect(canBeSwiped()).toEqual([false, false]);
  // Removes `Editor` but keeps both navigators mounted, so the hook's cleanup has to turn the
  // swipe on again at both levels.
  rerender(nestedPage(false));
  expect(canBeSwiped()).toEqual([true, true]);
});
