import type { LucideIcon } from 'lucide-react-native';
import Check from 'lucide-react-native/icons/check';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Grip from 'lucide-react-native/icons/grip';
import Minus from 'lucide-react-native/icons/minus';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  count: number;
  onStep: (step: 1 | -1) => void;
  onType: () => void;
  onSave: () => void;
  onMenu: () => void;
};

const en = { less: 'Count one less', menu: 'More' };
const bd: typeof en = { less: 'একটি কম গণনা করুন', menu: 'আরও' };

/** The large circle to tap, with the buttons around it. */
export function CountingArea({ count, onStep, onType, onSave, onMenu }: Props) {
  const { translate } = useLocalization();
  const words = useOwnTexts({ en, bd });
  return (
    <>
      <View style={styles.buttons}>
        <RoundButton icon={Minus} label={words.less} onPress={() => onStep(-1)} />
        <RoundButton icon={Grip} label={translate('ramadan', 'edit_dzikr_count')} onPress={onType} />
        <RoundButton icon={Check} label={translate('ramadan', 'save_button')} onPress={onSave} />
      </View>
      <TapCircle count={count} text={translate('ramadan', 'tap_to_count')} onTap={() => onStep(1)} />
      <MenuTab label={words.menu} onPress={onMenu} />
    </>
  );
}

const RoundButton = ({ icon: Icon, label, onPress }: { icon: LucideIcon; label: string; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.round, pressed && styles.pressed]}
  >
    <Icon size={28} color={COLORS.blue2} />
  </Pressable>
);

const ignore = () => {};

function TapCircle({ count, text, onTap }: { count: number; text: string; onTap: () => void }) {
  const { width, height } = useWindowDimensions();
  const side = Math.max(160, Math.min(330, width - 30, height - 410));
  return (
    <View style={styles.place}>
      <Pressable
        role="button"
        onPress={onTap}
        onLongPress={ignore} // a long press does not count
        style={({ pressed }) => [
          styles.circle,
          { width: side, height: side, borderRadius: side / 2 },
          pressed && styles.pressed,
        ]}
      >
        <FontedText text={count} style={styles.count} />
        <FontedText text={text} color={COLORS.darkgray2} style={styles.hint} />
      </Pressable>
    </View>
  );
}

function MenuTab({ label, onPress }: { label: string; onPress: () => void }) {
  const { height } = useWindowDimensions();
  const { bottom } = useInsets();
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tab,
        { minHeight: height * 0.12, paddingBottom: bottom },
        pressed && styles.pressed,
      ]}
    >
      <ChevronUp size={32} color={COLORS.blue2} />
    </Pressable>
  );
}

const { OrvantaCircular } = fontFamily;
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'center', width: '70%' },
  round: {
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 38,
    borderWidth: 1,
    borderColor: COLORS.gray,
    backgroundColor: COLORS.white,
  },
  pressed: { backgroundColor: COLORS.selected },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.gray,
    backgroundColor: COLORS.white,
  },
  count: { fontFamily: OrvantaCircular.Bold, fontSize: 60, lineHeight: 72 },
  hint: textStyles.large,
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.lightgray,
  },
});
