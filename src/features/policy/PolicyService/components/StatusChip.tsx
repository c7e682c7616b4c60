import { StyleSheet, View } from 'react-native';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = { requestStatus?: string; colorCode?: string; textColorCode?: string };

/** A request's status, in the service's colours. */
export const StatusChip = ({ requestStatus, colorCode, textColorCode }: Props) =>
  requestStatus ? (
    <View style={[styles.chip, { backgroundColor: colorCode }]}>
      <FontedText text={requestStatus} color={textColorCode} style={styles.text} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  chip: { borderRadius: 8, paddingHorizontal: 10, paddingVertical: 4 },
  text: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 12, lineHeight: 17 },
});
