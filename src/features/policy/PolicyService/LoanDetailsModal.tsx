import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import type { LoanRequestRow } from './sampleRequests';

type Props = {
  isVisible?: boolean;
  data?: Partial<LoanRequestRow>;
  modalTitle?: string;
  onPressBackdrop?: () => void;
  setShowModal?: (isShown: boolean) => void;
  /** The buttons of a request that is not pending. */
  primaryButtonText?: string;
  onPressPrimaryButton?: () => void;
  secondaryButtonText?: string;
  onPressSecondaryButton?: () => void;
};

/** A loan request's details and actions. */
export function LoanDetailsModal({
  isVisible = false,
  data = {},
  modalTitle = '',
  onPressBackdrop,
  setShowModal,
  primaryButtonText = '',
  onPressPrimaryButton,
  secondaryButtonText = '',
  onPressSecondaryButton,
}: Props) {
  const facts = {
    'Receipt No.': data.receiptNumber && `#${data.receiptNumber}`,
    'Loan Amount': data.amount,
    Time: data.date,
    'Pay To': data.payTo,
  };
  function upload() {
    setShowModal?.(false);
    open('NIGORequireDocUpload', { data });
  }
  return (
    <Modal
      isVisible={isVisible}
      title={modalTitle}
      divider={false}
      onPressClose={onPressBackdrop}
      onPressBackdrop={onPressBackdrop}
    >
      <View style={styles.content}>
        <FontedText role="heading" text="Loan Details" style={fontStyles.h3} />
        <View style={styles.facts}>
          {Object.entries(facts).map(([label, value]) => (
            <View key={label} style={styles.fact}>
              <FontedText text={label} color={COLORS.darkgray2} style={styles.text} />
              <FontedText text={value} style={styles.bold} />
            </View>
          ))}
        </View>
        {data.requestStatus === 'Pending' ? (
          <>
            <View style={styles.warning}>
              <View>
                <TriangleAlert size={24} color={COLORS.berry} />
              </View>
              <MarkedParagraph
                text="Your loan request is **pending.** Please submit required documents to complete your process."
                style={styles.text}
              />
            </View>
            <OrvantaButton isFullWidth text="Upload Required Documents" onPress={upload} />
          </>
        ) : (
          <>
            <OrvantaButton isFullWidth text={primaryButtonText} onPress={onPressPrimaryButton} />
            <OrvantaButton
              isFullWidth
              variant="secondary"
              text={secondaryButtonText}
              onPress={onPressSecondaryButton}
            />
          </>
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginBottom: 8 },
  fact: { width: '50%' },
  text: { flexShrink: 1, ...textStyles.regular },
  bold: textStyles.bold,
  warning: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.berry,
    backgroundColor: COLORS.lightRed,
  },
});
