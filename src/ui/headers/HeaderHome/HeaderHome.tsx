/*
 * Greets the user over the header image and, while nobody is signed in, adds the Register and
 * Login buttons below. The greeting and the profile button are built here and handed to HomeBand,
 * which places them beside the bell and draws the image. The sign-in flag steers both components:
 * here the name, the height and the buttons, there the bell.
 */
import CircleUserRound from 'lucide-react-native/icons/circle-user-round';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { HomeBand, type HomeHeaderProps } from './HomeBand';

type Props = HomeHeaderProps & { onPressRegister?: () => void; onPressLogin?: () => void };

/** Offers a visitor to register or log in. */
export function HeaderHome({ userName = '', onPressProfile, onPressRegister, onPressLogin, ...band }: Props) {
  // Read from `band` instead of being destructured above, so that the spread below still passes it
  // on to HomeBand.
  const { isLoggedIn = false } = band;
  const { myProfile } = useWords();
  const user = (
    <View style={styles.user}>
      <Pressable
        role="button"
        aria-label={myProfile}
        hitSlop={10}
        onPress={() => onPressProfile?.()}
        style={({ pressed }) => pressed && { opacity: 0.8 }}
      >
        <CircleUserRound size={24} color={COLORS.white} />
      </Pressable>
      <FontedText text={`Welcome ${isLoggedIn ? userName : ''}`} color={COLORS.white} style={styles.greeting} />
    </View>
  );
  // Both heights are minimums for a small top inset; the extra 65 points make room for the button
  // row. HomeBand adds what a tall notch needs.
  return (
    <HomeBand {...band} height={isLoggedIn ? 90 : 155} user={user}>
      {!isLoggedIn && (
        <View style={styles.buttons}>
          <OrvantaButton
            size="medium"
            variant="secondary-reverse"
            text="Register"
            onPress={onPressRegister}
            style={styles.button}
          />
          <OrvantaButton
            size="medium"
            variant="primary-reverse"
            text="Login"
            onPress={onPressLogin}
            style={styles.button}
          />
        </View>
      )}
    </HomeBand>
  );
}

/**
 * Two buttons of 48% leave a gap of 4% between them.
 */
const styles = StyleSheet.create({
  user: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  greeting: {
    flexShrink: 1,
    fontFamily: fontFamily.OrvantaCircular.Bold,
    fontSize: 16,
    lineHeight: 20,
    letterSpacing: -0.16,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 12, paddingBottom: 5 },
  button: { width: '48%' },
});
