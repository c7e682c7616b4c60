/*
 * Draws a gradient banner with a title, a row of service icons and a pill-shaped label. The whole
 * banner is one button that opens the upgrade splash screen; the icons and the pill have no press
 * of their own. The caller chooses the icons through `data`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import type { ShortcutIcon } from '@/features/shared/EntryRules/membershipIcons';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { FontedText } from '@/ui/text/FontedText';
import { IconCarouselV2 } from './IconCarouselV2';

/** Invites members below Premium to the free doctor consultation. */
export function UpgradePremiumMembershipWidgetV2({ data }: { data: ShortcutIcon[] }) {
  const { translate } = useLocalization();
  // The gradient runs from left to right, because `start` and `end` differ in x alone.
  return (
    <Pressable
      role="button"
      onPress={() => open('FreeDoctorUpgradeSplash')}
      style={({ pressed }) => [styles.box, pressed && { opacity: 0.85 }]}
    >
      <LinearGradient
        colors={[COLORS.blue1, COLORS.teal1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.face}
      >
        <FontedText text={translate('dashboard', 'upgrade_membership_title')} style={styles.title} />
        <View style={styles.row}>
          <IconCarouselV2 data={data} style={styles.half} />
          <View style={[styles.half, styles.pill]}>
            <FontedText text={translate('dashboard', 'upgrade_to_premium')} style={styles.upgrade} />
          </View>
        </View>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * `overflow: 'hidden'` on the box clips the gradient to the rounded corners. The pill's radius is
 * half its minimum height, which gives round ends: one line needs 17 + 12 = 29 and stays at 36,
 * while two lines need 46 and make it taller.
 */
const styles = StyleSheet.create({
  box: { marginHorizontal: 16, borderRadius: 12, overflow: 'hidden' },
  face: { padding: 16, gap: 12 },
  title: { ...fontStyles.h3, color: COLORS.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  half: { flex: 1 },
  pill: {
    minHeight: 36,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.white,
  },
  upgrade: {
    fontFamily: fontFamily.NotoSans.Bold,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: COLORS.blue2,
  },
});
