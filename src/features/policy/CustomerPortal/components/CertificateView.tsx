/*
 * Offers a certificate as one button, or as two when a policy has two documents. The report's data
 * may be a single document or an object with two, and both forms become one list from which the
 * buttons are made. A press hands the caller a copy of the report that holds just the chosen
 * document.
 */
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import type { CertificateReport, PdfReport } from '@/services/requests/customerPortal';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  data: CertificateReport;
  title: string;
  subtitle: string;
  viewCertificateButtonText?: string;
  /** Receives one of the documents, and its position where there are two. */
  handleViewCirtificate: (report: PdfReport, index: number) => void;
};

/** A certificate's document, or both documents of a policy with partial maturities. */
export function CertificateView({
  data: report,
  title,
  subtitle,
  viewCertificateButtonText = 'View Certificate',
  handleViewCirtificate,
}: Props) {
  const { data } = report;
  // The first check keeps null out, as its typeof is also 'object'. Missing parts are dropped:
  // with only certificate2 present, the list has one document, which gets the single button and
  // index 0.
  const documents = data && typeof data === 'object' ? [data.certificate1, data.certificate2].filter(Boolean) : [data];
  // There is at least one name, so the button also appears when the report has no document; the
  // handler then receives empty data.
  const names = documents.length > 1 ? ['1st Partial Maturity', '2st Partial Maturity'] : [viewCertificateButtonText];
  return (
    <View style={styles.section}>
      <FontedText text={title} style={fontStyles.h4} />
      <FontedText text={subtitle} style={styles.text} />
      <View style={styles.buttons}>
        {names.map((text, index) => (
          <OrvantaButton
            key={text}
            variant={index ? 'secondary' : 'primary'}
            text={text}
            onPress={() => handleViewCirtificate({ ...report, data: documents[index] }, index)}
            style={styles.button}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 4, padding: 16 },
  text: textStyles.regular,
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1 },
});
