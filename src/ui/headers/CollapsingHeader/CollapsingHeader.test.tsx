/*
 * Tests the collapsing header through two components built on it: how the title's scale and line
 * limit follow the scroll offset, and which counter each header type shows.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { renderScreen } from '@/testing/renderScreen';
import { HeaderAnimatedTolV2 } from '../HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { HeaderWithStepsAnimated } from '../HeaderWithStepsAnimated';

const title = 'Select a profile for the Blood Sugar Level Tracker';
const heading = () => screen.getByRole('heading', { name: title });

test('the title shrinks over the first 100 points, and a long one is then cut to a line', () => {
  const scrolling = new Animated.Value(0);
  renderScreen(<HeaderWithStepsAnimated scrolling={scrolling} subTitle={title} isProgressBar={false} />);
  // No real layout happens in a test, so the title's size is reported by hand. The height of 500
  // makes it count as more than one line, without which the header would not listen for the
  // collapse.
  fireEvent(heading(), 'layout', { nativeEvent: { layout: { width: 300, height: 500 } } });

  const at = (offset: number) => {
    act(() => scrolling.setValue(offset));
    // Climbs from the heading to the animated view around it, which carries the transform; an
    // extra wrapper between the two would break this lookup.
    const { transform } = StyleSheet.flatten(heading().parent?.parent?.parent?.props.style ?? {});
    const { scale } = transform.find((step: object) => 'scale' in step);
    return { offset, scale, lines: heading().props.numberOfLines };
  };
  // The scale runs from 1 to 0.8 over 100 points, so offset 50 gives 1 - 0.2 × 0.5 = 0.9, while
  // -30 and 400 stay at the ends. The line limit starts at exactly 100, and the last row checks
  // that scrolling back lifts it.
  for (const expected of [
    { offset: -30, scale: 1, lines: undefined },
    { offset: 50, scale: 0.9, lines: undefined },
    { offset: 100, scale: 0.8, lines: 1 },
    { offset: 400, scale: 0.8, lines: 1 },
    { offset: 50, scale: 0.9, lines: undefined },
  ])
    expect(at(expected.offset)).toEqual(expected);
});

test.each([
  [{ headerType: 'stepper', initialStep: 3, finalStep: 4 }, '3 / 4'],
  [{ headerType: 'stepper', stepperText: 'Last step' }, 'Last step'],
  [{ headerType: 'no-stepper' }, null],
  [{ headerType: 'small' }, null],
] as const)('a header with the props %j shows the counter %s', (props, counter) => {
  renderScreen(<HeaderAnimatedTolV2 title={title} {...props} />);
  // A missing counter becomes null here, so the rows without a stepper can be compared in the same
  // way.
  expect(screen.queryByTestId('headerWithStepsAnimated-counter-text')?.props.children ?? null).toBe(counter);
  expect(heading()).toBeTruthy();
});
