/*
 * Shows the health entries in a carousel and picks a card for each one. Entries whose name
 * contains "Vitalis" get the programme card, which opens its own screen; the others, water
 * included, go to HealthCard, which reports its presses back through checkIconClick.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import { HealthCard } from '@/features/vitalis/MyHealth/HealthCard';
import { clickOn, type ToolCategory } from '@/features/vitalis/MyHealth/tools';
import { type HealthEntry, isWaterCard } from '@/features/vitalis/MyHealth/waterCard';
import type { HealthInformationItem } from '@/services/requests/homeDashboard';
import { getUserActivityClick } from '@/services/requests/userActivity';
import { useAuth } from '@/state/AuthProvider';
import type { Member } from '@/state/hooks/useFamilyMembers';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  data: HealthEntry[];
  /** The user first, then the family. */
  members: Member[];
  /** Opens all tools. */
  clickHandler?: () => void;
};

/**
 * Tells HealthCard where the user came from. Being outside the component, it stays the same object
 * on every render.
 */
const origin = { prevRoute: 'dashboard', tabName: 'Home' };

/** The user's health tools with their latest results, today's water and the health programme. */
export function MyHealth({ data, members, clickHandler }: Props) {
  const { profile } = useAuth();
  const { translate } = useLocalization();

  // Reports a press on a tool if the category has a click and the uuid is known. A failed request
  // is ignored, because the tool opens regardless of it.
  function checkIconClick(category: ToolCategory) {
    const click = clickOn(category);
    if (click && profile?.uuid) getUserActivityClick(profile.uuid, click).catch(() => {});
  }
  // The water check comes first: it narrows the entry to a HealthInformationItem, which the
  // programme card requires. The name test is case-sensitive, and the names are also the
  // carousel's keys.
  return (
    <CardCarousel
      title={translate('dashboard', 'my_health')}
      link="words"
      onPressNext={clickHandler}
      data={data}
      keyOf={({ name }) => name}
      renderCard={(entry) =>
        !isWaterCard(entry) && entry.name.includes('Vitalis') ? (
          <HelthVitalisCard item={entry} onPress={() => open('DashBoardVitalis')} />
        ) : (
          <HealthCard entry={entry} members={members} origin={origin} onOpen={checkIconClick} />
        )
      }
    />
  );
}

/** Introduces the health programme. */
function HelthVitalisCard({ item, onPress }: { item: HealthInformationItem; onPress: () => void }) {
  const isBangla = useLocalization().language === 'bd';
  // Bangla texts fall back one by one: with `nameInBd` filled and `resultInBd` empty, the name is
  // in Bangla and the result in the default language.
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && { backgroundColor: COLORS.selected }]}
    >
      <Picture source={dashboardIcons[item.image ?? '']} contentFit="contain" style={styles.picture} />
      <View style={styles.texts}>
        <FontedText text={(isBangla && item.nameInBd) || item.name} style={styles.name} />
        <FontedText text={(isBangla && item.resultInBd) || item.result} style={styles.text} />
      </View>
    </Pressable>
  );
}

/**
 * The picture with its padding takes 90 + 2 × 12 = 114, so `minHeight` sets the card's height
 * until the texts need more.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 130, padding: 12 },
  picture: { width: 90, height: 90 },
  texts: { flex: 1, gap: 4 },
  name: textStyles.largeBold,
  text: textStyles.regular,
});
