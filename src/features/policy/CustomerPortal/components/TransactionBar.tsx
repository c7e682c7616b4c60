import type { LucideIcon } from 'lucide-react-native';
import Download from 'lucide-react-native/icons/download';
import ListFilter from 'lucide-react-native/icons/list-filter';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { CustomTooltip } from '@/ui/feedback/CustomTooltip';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /** How many methods and types are chosen. */
  choices: number;
  onPressFilter: () => void;
  onPressDownload: () => void;
};

/** The filter and download buttons above the payment list. */
export function TransactionBar({ choices, onPressFilter, onPressDownload }: Props) {
  const { translate } = useLocalization();
  return (
    <View style={styles.bar}>
      <Tool
        icon={ListFilter}
        text={translate('customerportal', 'filter_title')}
        onPress={onPressFilter}
        count={choices}
      />
      <Tool icon={Download} text={translate('customerportal', 'download_title')} onPress={onPressDownload} />
      <CustomTooltip title={translate('customerportal', 'disclaimer_transaction_history_value')} />
    </View>
  );
}

type ToolProps = { icon: LucideIcon; text: string; onPress: () => void; count?: number };

const Tool = ({ icon: Icon, text, onPress, count = 0 }: ToolProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.tool, pressed && styles.pressed]}>
    <Icon size={20} color={COLORS.blue2} />
    <FontedText text={text} color={COLORS.blue2} style={styles.text} />
    {count > 0 && (
      <View style={styles.badge}>
        <FontedText text={count} color={COLORS.white} style={styles.count} />
      </View>
    )}
  </Pressable>
);

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    paddingRight: 6,
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  tool: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  pressed: { opacity: 0.5 },
  text: textStyles.bold,
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.red,
  },
  count: { fontFamily: NotoSans.Bold, fontSize: 12, lineHeight: 17 },
});
