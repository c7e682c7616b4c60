/*
 * Draws a page header with a light status bar, a title band and two centred lines. It holds no
 * state: the button flags and handlers go straight to TitleBand, and the two lines come from the
 * caller.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { HeaderPicture } from '@/ui/headers/HeaderPicture/HeaderPicture';
import { TitleBand } from '@/ui/headers/TitleBand';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  title?: string;
  contentTitle?: string;
  /**
   * Undefined turns into an empty string through the default, so a caller can pass a value that is
   * still loading.
   */
  contentDescription?: string;
  /**
   * The flags default to false, and passing a handler does not switch its flag on.
   */
  showBackBtn?: boolean;
  backHandler?: () => void;
  showCloseBtn?: boolean;
  closeHandler?: () => void;
};

/** A page header with two lines of its own below the title. */
export const PrayerTimingHeader = ({
  title = 'Text',
  contentTitle = '',
  contentDescription = '',
  showBackBtn = false,
  backHandler,
  showCloseBtn = false,
  closeHandler,
}: Props) => (
  <View>
    <StatusBar barStyle="light-content" />
    <HeaderPicture />
    <TitleBand
      title={title}
      showBackButton={showBackBtn}
      onPressBack={backHandler}
      showCloseButton={showCloseBtn}
      onPressClose={closeHandler}
    />
    {/* The space is reserved from the start, so that the content below does not shift. */}
    <View style={styles.content}>
      <FontedText text={contentTitle} color={COLORS.white} style={styles.title} />
      <FontedText text={contentDescription} color={COLORS.white} style={styles.description} />
    </View>
  </View>
);

/**
 * With one line each, the texts take 24 and 40; with the bottom padding of 20 this makes 84 below
 * the title band.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 20 },
  title: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24 },
  description: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 32, lineHeight: 40 },
});
