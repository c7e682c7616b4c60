/*
 * Renders the first-visit page in two set-ups, with consent line and as a step of a journey, and
 * checks its titles, its buttons and their callbacks.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { FirstTimeBasicSplash } from './FirstTimeBasicSplash';

/**
 * Keeps the render order and lists a button without a test id as `undefined`, so an extra or
 * missing button fails the comparison too.
 */
const buttons = () => screen.getAllByRole('button').map((button) => button.props.testID);
const headings = () => screen.getAllByRole('heading').map((heading) => heading.props.children);

test('a first visit shows its name twice, a close button and the consent line', () => {
  const onContinue = jest.fn();
  renderScreen(<FirstTimeBasicSplash headerTitle="Life Card" buttonTitle="Continue" onContinue={onContinue} />);
  expect(headings()).toEqual(['Life Card', 'Life Card']);
  // The middle entry belongs to the consent line, which stands between the header and the main
  // button.
  expect(buttons()).toEqual(['close-btn', undefined, 'bh-button-01']);
  fireEvent.press(screen.getByText('Disclaimer'));
  expect(screen.getByText(/independent of Orvanta/)).toBeTruthy();
  fireEvent.press(screen.getByText('Continue'));
  expect(onContinue).toHaveBeenCalled();
});

test('a step of a journey has its own header title, a back button and a skip button', () => {
  const onSkip = jest.fn();
  renderScreen(
    <FirstTimeBasicSplash
      headerTitle="Care to share more?"
      heading="Onboarding"
      isClose={false}
      isBack
      isDisclaimerVisible={false}
      showSkip
      onSkip={onSkip}
    />,
  );
  // The header comes first: it shows `heading`, while `headerTitle` goes under the picture.
  expect(headings()).toEqual(['Onboarding', 'Care to share more?']);
  // The skip text is not in the list, since it doesn't have the button role.
  expect(buttons()).toEqual(['back-btn', 'bh-button-01']);
  fireEvent.press(screen.getByText('Skip for Now'));
  expect(onSkip).toHaveBeenCalled();
});
