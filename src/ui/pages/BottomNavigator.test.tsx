/*
 * Renders the bar in a real navigation container and checks that labels come from `value`, routes
 * from `text`, and that the market reaches the screens.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import House from 'lucide-react-native/icons/house';
import { renderScreen } from '@/testing/renderScreen';
import { FontedText } from '@/ui/text/FontedText';
import { BottomNavigator } from './BottomNavigator';

type TabProps = { route: { name: string; params: { region: string } } };
/**
 * Prints the route's name and its parameter, so one text proves both which tab opened and what it
 * was given.
 */
const Page = ({ route }: TabProps) => <FontedText text={`${route.name} of ${route.params.region}`} />;
const tab = (id: number, text: string, value: string) => ({ id, text, value, img: House, component: Page });

// The second row leaves the market out, so the navigator's own default has to arrive.
test.each([
  ['bd', 'bd'],
  [undefined, 'np'],
])('tabs of market %s show their labels and open the screens of market %s', async (region, expected) => {
  const data = [tab(1, 'Home', 'হোম'), tab(2, 'Support', 'সহায়তা')];
  renderScreen(
    <NavigationContainer>
      <BottomNavigator data={data} region={region} />
    </NavigationContainer>,
  );
  expect(await screen.findByText(`Home of ${expected}`)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'সহায়তা' }));
  expect(await screen.findByText(`Support of ${expected}`)).toBeTruthy();
});
