/*
 * Lays out the texts of a notification in a scroll view, followed by optional policy rows, an
 * optional interest row and an optional button. The `has…` flags decide which of these blocks
 * appear, and the strings only fill them, so a caller has to pass a flag together with its texts.
 * The button sits outside the scroll view and therefore stays in place while a long body scrolls.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  title?: string;
  body?: string;
  /**
   * Decides alone about the policy block: a policyNumber passed without it is not shown, and with
   * it both labels appear even if their values are missing.
   */
  hasPolicy?: boolean;
  policyName?: string;
  policyNumber?: string;
  hasInterest?: boolean;
  interest?: string;
  hasButton?: boolean;
  buttonText?: string;
  onPressButton?: () => void;
};

/** A text notification, with at most one button in the footer. */
export function Content({
  title,
  body,
  hasPolicy = false,
  policyName,
  policyNumber,
  hasInterest = false,
  interest,
  hasButton = false,
  buttonText,
  onPressButton,
}: Props) {
  const { translate } = useLocalization();
  // The inset pads the outer view and not the scrolled content, so that it lifts the footer button
  // above the bottom edge as well.
  const { bottom } = useInsets();
  // The `!!` before title and body turns an empty string into false, because React Native does not
  // accept a bare string inside a View.
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ScrollView contentContainerStyle={styles.texts}>
        {!!title && <FontedText role="heading" text={title} style={styles.title} />}
        {!!body && <FontedText text={body} style={styles.body} />}
        {hasPolicy && (
          <View>
            <FontedText role="heading" text={translate('notifications', 'policy_details')} style={styles.strip} />
            <Row label={translate('notifications', 'policy')} value={policyName} />
            <Row label={translate('notifications', 'policy_number')} value={policyNumber} />
          </View>
        )}
        {hasInterest && <Row label={translate('notifications', 'interested_in')} value={interest} />}
      </ScrollView>
      {hasButton && (
        <View style={styles.foot}>
          <OrvantaButton text={buttonText} isFullWidth onPress={onPressButton} />
        </View>
      )}
    </View>
  );
}

/**
 * `accessible` joins the label and its value into one element, so a screen reader announces them
 * together and not as two separate stops.
 */
const Row = ({ label, value }: { label: string; value?: string }) => (
  <View accessible style={styles.row}>
    <FontedText text={label} color={COLORS.darkgray2} style={styles.label} />
    <FontedText text={value} style={styles.value} />
  </View>
);

const { OrvantaCircular, NotoSans } = fontFamily;
/**
 * The label has a fixed width and the value takes the rest, which aligns the values of successive
 * rows in one column.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  texts: { padding: 20, gap: 16 },
  title: { fontFamily: OrvantaCircular.Bold, fontSize: 25, lineHeight: 30 },
  body: { fontFamily: NotoSans.Regular, fontSize: 16, lineHeight: 24 },
  strip: {
    paddingTop: 8,
    paddingBottom: 12,
    marginBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
    fontFamily: OrvantaCircular.Bold,
    fontSize: 19,
    lineHeight: 24,
  },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 6 },
  label: { width: 110, fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 22 },
  value: { flex: 1, ...textStyles.largeBold },
  foot: { paddingHorizontal: 16, paddingVertical: 16 },
});
