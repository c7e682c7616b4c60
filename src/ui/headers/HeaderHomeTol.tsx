/*
 * Greets a member with an avatar, a shortened name and the tier, and puts the upgrade link under
 * the greeting. All of this forms one `user` element for HomeBand, which adds the image, the bell
 * and the notch spacing. The sign-in flag stays in the props passed on, since it decides about the
 * bell there and about the name, the tier and the link here.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import UserRound from 'lucide-react-native/icons/user-round';
import { Pressable, StyleSheet, View } from 'react-native';
import { convertBase64StringToImg } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { HomeBand, type HomeHeaderProps } from './HeaderHome/HomeBand';

type Props = HomeHeaderProps & {
  /** Bare base64. */
  userAvatar?: string;
  /**
   * Appears in brackets after the name, unless it is empty or "premium" in any letter case.
   */
  memberShip?: string;
  onPressUpgrade?: () => void;
};

/** Shows a member's tier and a link to upgrade. */
export function HeaderHomeTol({
  userName = '',
  userAvatar,
  memberShip,
  onPressProfile,
  onPressUpgrade,
  ...band
}: Props) {
  const { isLoggedIn = false } = band;
  const { myProfile } = useWords();
  // Cuts only names of more than 15 characters: 15 stay whole, while the 16 of "Maximiliana-Rose"
  // become "Maximiliana-Ros...". When signed out, `userName` goes into the greeting unchanged.
  const name = isLoggedIn && userName.length > 15 ? `${userName.slice(0, 15)}...` : userName;
  const hasTier = isLoggedIn && !!memberShip && memberShip.toLowerCase() !== 'premium';
  // An absent or empty avatar falls back to the icon. The hit slops bring both targets to 44
  // points in height: 40 + 2 × 2 for the avatar, and for the link 20 + 2 × 12, where 20 is the
  // text line, padding and border at normal font size.
  const user = (
    <View style={styles.user}>
      <Pressable
        role="button"
        aria-label={myProfile}
        hitSlop={2}
        onPress={() => onPressProfile?.()}
        style={({ pressed }) => [styles.avatar, pressed && { opacity: 0.8 }]}
      >
        {userAvatar ? (
          <Picture source={convertBase64StringToImg(userAvatar)} contentFit="contain" style={StyleSheet.absoluteFill} />
        ) : (
          <UserRound size={24} color={COLORS.white} />
        )}
      </Pressable>
      <View style={styles.texts}>
        <View style={styles.greeting}>
          <FontedText text={`Welcome ${name}`} color={COLORS.white} style={styles.name} />
          {hasTier && <FontedText text={` (${memberShip})`} color={COLORS.white} style={styles.tier} />}
        </View>
        {isLoggedIn && (
          <Pressable
            role="button"
            hitSlop={12}
            onPress={() => onPressUpgrade?.()}
            style={({ pressed }) => [styles.pill, pressed && { opacity: 0.8 }]}
          >
            <FontedText text="Upgrade Membership" color={COLORS.white} style={styles.upgrade} />
            <ArrowRight size={12} color={COLORS.white} />
          </Pressable>
        )}
      </View>
    </View>
  );
  return <HomeBand {...band} height={110} user={user} />;
}

/**
 * The greeting may wrap, so a tier that does not fit beside the name moves to the next line;
 * baseline alignment keeps the two font sizes level. The avatar's radius is half its width, and
 * `overflow` clips the picture to that circle.
 */
const styles = StyleSheet.create({
  user: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 0.5,
    borderColor: COLORS.white,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flexShrink: 1, gap: 5 },
  greeting: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', marginLeft: 5 },
  name: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 16, lineHeight: 20 },
  tier: { fontFamily: fontFamily.OrvantaCircular.Normal, fontSize: 14, lineHeight: 20 },
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    maxWidth: 140,
    marginLeft: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: COLORS.white,
    borderRadius: 20,
  },
  upgrade: { fontFamily: fontFamily.NotoSans.SemiBold, fontSize: 10, lineHeight: 14 },
});
