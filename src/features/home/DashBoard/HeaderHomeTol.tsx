import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { PREMIUM } from '@/features/shared/EntryRules/constants';
import { lacksAccount, openCreateAccount } from '@/features/shared/EntryRules/createAccount';
import { useAuth } from '@/state/AuthProvider';
import { useGivenName } from '@/state/hooks/useGivenName';
import { useIssuer } from '@/state/hooks/useIssuer';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { HomeBand, type HomeHeaderProps } from '@/ui/headers/HeaderHome/HomeBand';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { ProfilePic } from './ProfilePic';

type Props = Omit<HomeHeaderProps, 'userName'> & {
  firstName?: string | null;
  lastName?: string | null;
  /** Bare base64. */
  userAvatar?: string | null;
  memberShip?: string;
  /** The tier's name in the user's language. */
  membershipTranslation?: (tier: string) => string | undefined;
};

/** Greets the user; offers the next tier, or an account to someone without one. */
export function HeaderHomeTol({
  firstName,
  lastName,
  userAvatar,
  memberShip,
  membershipTranslation,
  onPressProfile,
  ...band
}: Props) {
  const { translate } = useLocalization();
  const { myProfile } = useWords();
  const givenName = useGivenName();
  const name = firstName || givenName;
  const tier = memberShip && membershipTranslation?.(memberShip);
  const user = (
    <View style={styles.user}>
      <Pressable
        role="button"
        aria-label={myProfile}
        hitSlop={4}
        onPress={onPressProfile}
        style={({ pressed }) => pressed && { opacity: 0.8 }}
      >
        <ProfilePic imageURL={userAvatar} fname={name} lname={lastName} />
      </Pressable>
      <View style={styles.texts}>
        <View style={styles.greeting}>
          <FontedText text={`${translate('dashboard', 'welcome')}${shortened(name)}`} style={styles.name} />
          {!!tier && <FontedText text={` (${tier})`} style={styles.tier} />}
        </View>
        <Offer />
      </View>
    </View>
  );
  return <HomeBand {...band} height={110} user={user} />;
}

const shortened = (name: string) => (name.length > 15 ? `${name.slice(0, 10)}...` : name);

function Offer() {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const issuer = useIssuer();
  const tier = profile?.membership?.toLowerCase();
  if (lacksAccount(profile, issuer))
    return <Pill text={translate('dashboard', 'create_account')} onPress={() => openCreateAccount(profile?.uuid)} />;
  if (issuer === 'PING' && tier && tier !== PREMIUM)
    return <Pill text={translate('dashboard', 'upgrade_membership')} onPress={() => open('GetMore')} />;
  return null;
}

const Pill = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    role="button"
    hitSlop={{ top: 10, bottom: 12 }}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, pressed && { opacity: 0.8 }]}
  >
    <FontedText text={text} style={styles.offer} />
    <ArrowRight size={12} color={COLORS.white} />
  </Pressable>
);

const { OrvantaCircular, NotoSans } = fontFamily;
const styles = StyleSheet.create({
  user: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flexShrink: 1, gap: 4 },
  greeting: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  name: { fontFamily: OrvantaCircular.Bold, fontSize: 16, lineHeight: 20, color: COLORS.white },
  tier: { fontFamily: OrvantaCircular.Normal, fontSize: 14, lineHeight: 20, color: COLORS.white },
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: COLORS.white,
    borderRadius: 20,
  },
  offer: { fontFamily: NotoSans.SemiBold, fontSize: 11, lineHeight: 16, color: COLORS.white },
});
