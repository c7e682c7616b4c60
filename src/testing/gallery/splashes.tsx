/*
 * Lists the splash pages by name and replaces the list with the one that is picked. Each entry of
 * the table is a small component that fills a splash page with the same picture and the same few
 * translations, so the differences on screen come from the layout and its options. Splashes keeps
 * the chosen name and renders either the links or the page, never both.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';
import { BasicSplashScreen } from '@/ui/pages/BasicSplashScreen';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';
import { FirstTimeBasicSplash } from '@/ui/pages/FirstTimeBasicSplash';
import { UpgradeMembershipSplashScreen } from '@/ui/pages/UpgradeMembershipSplashScreen';
import { FontedText } from '@/ui/text/FontedText';

/**
 * One picture serves as splash image and as icon, so the pages need no pictures of their own.
 */
const picture = require('@/features/shared/Images/pictures/successWoman.svg');

/**
 * A hook, as it reads the localization. Each page takes the texts it needs from it while
 * rendering.
 */
function useTexts() {
  const { translate } = useLocalization();
  return {
    title: translate('dailyhealthassessment', 'dailyhealthassessment_page_title'),
    description: translate('dailyhealthassessment', 'dailyhealthassessment_content'),
    button: translate('dailyhealthassessment', 'dailyhealthassessment_continue_button_text'),
    skip: translate('dailyhealthassessment', 'dailyhealthassessment_skip_button_text'),
  };
}

/**
 * These have to be rendered as elements. Splashes returns early once a page is chosen, and calling
 * an entry as a function would run its hooks inside Splashes and change their number between
 * renders.
 */
const pages: Record<string, ComponentType> = {
  'first visit': () => {
    const { title, description, button } = useTexts();
    return (
      <FirstTimeBasicSplash headerTitle={title} splashImage={picture} description={description} buttonTitle={button} />
    );
  },
  'without consent': () => {
    // The skip text is used twice, as the heading and as the title of the skip button, while the
    // disclaimer is switched off.
    const { title, description, button, skip } = useTexts();
    return (
      <FirstTimeBasicSplash
        headerTitle={title}
        heading={skip}
        splashImage={picture}
        description={description}
        isDisclaimerVisible={false}
        isBack
        buttonTitle={button}
        showSkip
        skipBtnTitle={skip}
      />
    );
  },
  basic: () => {
    // The title fills both the header and the heading, since this page shows the two separately.
    const { title, description } = useTexts();
    return <BasicSplashScreen headerTitle={title} heading={title} splashImage={picture} description={description} />;
  },
  feedback: () => {
    const { title, description, button } = useTexts();
    return (
      <FeedbackSplashScreen
        iconImage={picture}
        headingText={title}
        descriptionText={description}
        primaryBtnText={button}
      />
    );
  },
  upgrade: () => {
    const { title, description, skip } = useTexts();
    // Makes three entries with the same picture, told apart by the number after the text: the skip
    // text followed by 1, 2 and 3.
    const iconData = [1, 2, 3].map((number) => ({ icon: picture, iconTitle: `${skip} ${number}` }));
    return (
      <UpgradeMembershipSplashScreen
        title={title}
        subtitle="PREMIUM"
        description={description}
        splashImage={picture}
        iconData={iconData}
      />
    );
  },
};

export default function Splashes() {
  // The empty string has no entry in the table, so the links show first. A chosen page takes their
  // place, and the choice lasts until Splashes is unmounted.
  const [chosen, choose] = useState('');
  // Undefined as long as nothing is chosen, although the type of the table does not say so; the
  // check on the next line relies on it.
  const Page = pages[chosen];
  if (Page) return <Page />;
  return (
    <ScrollView>
      <View style={styles.names}>
        {Object.keys(pages).map((name) => (
          <FontedText key={name} text={name} color={COLORS.blue2} onTextPress={() => choose(name)} />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ names: { gap: 16, padding: 24 } });
