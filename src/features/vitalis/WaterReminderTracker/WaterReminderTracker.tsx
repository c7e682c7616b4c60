import { type StaticScreenProps, useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { goBack } from '@/state/navigation';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { useInsets } from '@/ui/pages/useInsets';
import { GlassContent } from './components/GlassContent';
import { ReminderCard } from './components/ReminderCard';

type Props = StaticScreenProps<{ update?: boolean } | undefined>;

/** Today's glasses of water, and reminders to drink them. */
export default function WaterReminderTracker({ route }: Props) {
  const { bottom } = useInsets();
  const page = useRef<ScrollView>(null);
  // A new day may have begun, or a reminder changed, while the screen was not focused.
  const visit = useIsFocused() ? (route.params ?? 'plain') : undefined;
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="Drink Water Reminder & Tracker" showCloseButton={false} onPressBack={goBack} />
      <ScrollView ref={page} contentContainerStyle={[styles.cards, { paddingBottom: bottom + 16 }]}>
        <GlassContent visit={visit} />
        <ReminderCard visit={visit} scrollTop={() => page.current?.scrollTo({ y: 0 })} />
      </ScrollView>
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.lightgray },
  cards: { flexGrow: 1, gap: 16, padding: 16 },
});
