import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderScreen } from '@/testing/renderScreen';
import { bd } from '@/translations/bd';
import { en } from '@/translations/en';
import { lookup, useLocalization } from './LocalizationProvider';

const packageMetadata = { ...en, ...bd, gaps_bd: () => ({ emptyText: '' }) };

test.each([
  ['en', 'Login', 'log_in_button', 'Log In'],
  ['bd', 'login', 'ok_button', 'ঠিক আছে'],
  ['bd', 'caloriecalculator', 'label_next', 'Next'],
  ['en', 'login', 'aboutUs', 'ABOUT_US'],
  ['en', 'support', 'OTPPreference', 'OTPPREFERENCE'],
  ['en', 'login', 'constructor', 'CONSTRUCTOR'],
  ['bd', 'gaps', 'emptyText', 'EMPTY_TEXT'],
  ['en', 'nowhere', 'ok_button', undefined],
  ['en', '', 'ok_button', undefined],
  ['en', 'login', undefined as unknown as string, undefined],
])('in %s, namespace "%s" and key "%s" translate to "%s"', (language, namespace, key, text) => {
  expect(lookup({ packageMetadata, language }, namespace, key)).toBe(text);
});

/** A sentence joined from texts that carry their own spaces. */
function Greeting() {
  const { translate, changeLanguage } = useLocalization();
  return <Text onPress={() => changeLanguage('bd')}>{`${translate('dashboard', 'welcome')}Amina`}</Text>;
}

test('a language change renders at once, and joined texts keep their spaces', async () => {
  renderScreen(<Greeting />);
  fireEvent.press(screen.getByText('Welcome Amina'));
  expect(await screen.findByText(`${bd.dashboard_bd().welcome}Amina`)).toBeTruthy();
});
