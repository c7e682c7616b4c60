import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { askTime, TimeWheel } from '@/platform/TimeWheel';
import type { TimeSettings } from '@/platform/timeWheelTypes';
import { useInsets } from '@/ui/pages/useInsets';
import { Sheet } from '@/ui/sheets/Sheet/Sheet';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';

type Props = TimeSettings & {
  isVisible: boolean;
  /** In the user's language. Pages that are always English give none. */
  title?: string;
  /** Where it opens; the chosen time keeps its day. */
  time: Date;
  /** The earliest time that a wheel offers; a dialog offers all. */
  minimumDate?: Date;
  /** The display style of Android's native dialog. */
  display?: 'clock' | 'spinner';
  onPick: (time: Date) => void;
  /** Nothing was chosen. */
  onClose: () => void;
};

const english = { title: 'Select Time', cancel: 'Cancel', done: 'Done' };

/** The phone's own way to choose a time of day. The caller hides it. */
export function TimePicker({ isVisible, title, display = 'clock', onClose, ...choice }: Props) {
  const words = useWords();
  const texts = title ? { ...words, title } : english;
  const { bottom } = useInsets();
  const ask = useEffectEvent(async () => {
    const { time, minuteInterval, is24Hour } = choice;
    const chosen = await askTime?.(time, { display, minuteInterval, is24Hour }).catch(() => undefined);
    if (chosen) choice.onPick(chosen);
    else onClose();
  });
  useEffect(() => {
    if (isVisible && askTime) void ask();
  }, [isVisible]);
  if (askTime) return null;
  return (
    <Sheet
      isVisible={isVisible}
      label={texts.title}
      onBack={onClose}
      style={[styles.sheet, { paddingBottom: bottom + 16 }]}
    >
      <Choice {...choice} {...texts} onClose={onClose} />
    </Sheet>
  );
}

type ChoiceProps = Omit<Props, 'isVisible' | 'title' | 'display'> & typeof english;

function Choice({ title, cancel, done, time, onPick, onClose, ...limits }: ChoiceProps) {
  const { minimumDate, minuteInterval, is24Hour } = limits;
  // The wheel would show the minimum time without reporting a change.
  const [turned, setTurned] = useState(minimumDate && minimumDate > time ? minimumDate : time);
  return (
    <>
      <View style={styles.row}>
        <HeaderButton text={cancel} onPress={onClose} />
        <FontedText role="heading" text={title} style={styles.title} />
        <HeaderButton text={done} onPress={() => onPick(turned)} />
      </View>
      <TimeWheel {...{ minimumDate, minuteInterval, is24Hour }} time={turned} label={title} onTurn={setTurned} />
    </>
  );
}

const HeaderButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
    <FontedText text={text} color={COLORS.blue2} style={styles.buttonText} />
  </Pressable>
);

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  sheet: { gap: 16, borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: COLORS.white },
  row: { flexDirection: 'row', alignItems: 'center', padding: 4 },
  title: { flex: 1, ...textStyles.largeBold, textAlign: 'center' },
  button: { minWidth: 44, minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  pressed: { opacity: 0.5 },
  buttonText: { fontFamily: NotoSans.SemiBold, fontSize: 16, lineHeight: 22 },
});
