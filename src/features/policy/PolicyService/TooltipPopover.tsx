import { StyleSheet, View } from 'react-native';
import { CustomTooltip } from '@/ui/feedback/CustomTooltip';
import { useFieldMeasures } from '@/ui/fields/Input/FieldShell';

/** A tooltip for a form field. */
export const TooltipPopover = ({ title }: { title: string }) => (
  <View style={[styles.place, { paddingTop: useFieldMeasures().labelRoom }]}>
    <CustomTooltip title={title} />
  </View>
);

const styles = StyleSheet.create({ place: { paddingHorizontal: 6, justifyContent: 'center' } });
