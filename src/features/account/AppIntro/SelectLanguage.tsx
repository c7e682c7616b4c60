/*
 * Lets the user pick English or Bangla before the introduction slides. The selected radio button
 * lives in local state, and an effect passes each new value to `changeLanguage`, so a choice
 * applies at once and not only on "continue". That button merely opens the slides.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { LANGUAGES, useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { RadioBorder } from '@/ui/choices/RadioBorder';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { HelloBanglaSvg } from './components/drawings';

/** Begins in English, whatever language was in use. The choice holds until the app is started again. */
export default function SelectLanguage() {
  const { translate, changeLanguage } = useLocalization();
  const { top, bottom } = useInsets();
  // Starts at English without asking the provider for its current language; the first run of the
  // effect then applies it.
  const [language, setLanguage] = useState<string>(LANGUAGES.EN);
  // The effect event calls the latest `changeLanguage` without making it a dependency. As a
  // dependency, a function that is new on each render would run the effect each time.
  const apply = useEffectEvent(changeLanguage);
  // Runs on mount and after each change: choosing বাংলা sets the state to `LANGUAGES.BD`, the page
  // renders, and the effect applies that value. `void` discards the result, because React would
  // take a returned value for a cleanup function.
  useEffect(() => void apply(language), [language]);

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + 24, paddingBottom: bottom + 16 }]}>
      <StatusBar barStyle="dark-content" translucent backgroundColor="transparent" />
      <View style={styles.welcome}>
        <HelloBanglaSvg />
        <FontedText
          role="heading"
          text={translate('appintro', 'welcome_title')}
          style={[fontStyles.h2, styles.title]}
        />
        <FontedText text={translate('appintro', 'welcome_content')} style={styles.text} />
      </View>
      <FontedText text={translate('appintro', 'choose_language')} style={styles.question} />
      <RadioGroup
        aria-label={translate('appintro', 'choose_language')}
        value={language}
        onValueChange={setLanguage}
        direction="column"
      >
        <RadioBorder value={LANGUAGES.EN} label="English" />
        <RadioBorder value={LANGUAGES.BD} label="বাংলা" />
      </RadioGroup>
      <OrvantaButton isFullWidth text={translate('appintro', 'continue_button')} onPress={() => open('IntroSlider')} />
    </ScrollView>
  );
}

/**
 * `welcome` grows into the spare height and so pushes the question and the button to the bottom.
 * Where the content is taller than the screen, the page scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 16, gap: 16 },
  welcome: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 32, textAlign: 'center' },
  text: { marginTop: 8, ...textStyles.large, textAlign: 'center' },
  question: { fontFamily: fontFamily.NotoSans.SemiBold, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
