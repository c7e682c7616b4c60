import type { LucideIcon } from 'lucide-react-native';
import History from 'lucide-react-native/icons/history';
import Pencil from 'lucide-react-native/icons/pencil';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { type DimensionValue, Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  isVisible?: boolean;
  modalHeight?: DimensionValue;
  onPressClose?: () => void;
  /** Called for the backdrop and the hardware back button. */
  onPressBackdrop?: () => void;
  onResetClicked?: () => void;
  onEditDzNameClicked?: () => void;
  onRemoveClicked?: () => void;
};

/** A sheet with a counter's actions. */
export function BottomSheetAlertWithListView({
  isVisible = false,
  modalHeight = 262,
  onPressClose,
  onPressBackdrop,
  onResetClicked,
  onEditDzNameClicked,
  onRemoveClicked,
}: Props) {
  const { translate } = useLocalization();
  return (
    <Modal
      isVisible={isVisible}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
      customContainerStyle={{ minHeight: modalHeight }}
    >
      <Entry icon={History} text={translate('ramadan', 'reset_count')} onPress={onResetClicked} />
      <Entry icon={Pencil} text={translate('ramadan', 'edit_dzikr_name')} onPress={onEditDzNameClicked} />
      <Entry icon={Trash2} text={translate('ramadan', 'remove_dzikr')} onPress={onRemoveClicked} isLast />
    </Modal>
  );
}

type EntryProps = { icon: LucideIcon; text: string; onPress?: () => void; isLast?: boolean };

const Entry = ({ icon: Icon, text, onPress, isLast = false }: EntryProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.entry, !isLast && styles.ruled, pressed && { backgroundColor: COLORS.selected }]}
  >
    <Icon size={24} color={COLORS.darkestgray} />
    <FontedText text={text} style={styles.text} />
  </Pressable>
);

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 60, padding: 16 },
  ruled: { borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  text: { flex: 1, fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24 },
});
