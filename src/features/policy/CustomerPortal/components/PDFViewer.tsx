/*
 * Shows a PDF under its file name, with a download button below. The pages and the download use
 * the same base64 data, cut from the data URL, and the heading is also the name of the saved file.
 * Without data the page area stays empty and the button does nothing.
 */
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { DownloadAndShare, mustOpenToSave } from '@/features/shared/Documents/DownloadAndShare';
import { useNotDownloaded } from '@/features/shared/Documents/useNotDownloaded';
import { PdfPages } from '@/platform/PdfPages';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /** A PDF as a data URL. */
  baseData?: string;
  isIncludePolicyNumber?: boolean;
  fileName?: string;
  policyNumber?: string;
};

/** A document with its name and a button that saves it. */
export function PDFViewer({ baseData = '', isIncludePolicyNumber = true, fileName = '', policyNumber = '' }: Props) {
  const { translate } = useLocalization();
  const onFail = useNotDownloaded();
  // "Tax Certificate" with policy 123 becomes "Tax_Certificate_123", or "Tax_Certificate" if the
  // number is left out.
  const title = `${fileName.replaceAll(' ', '_')}${isIncludePolicyNumber ? `_${policyNumber}` : ''}`;
  // The part after the comma is the content: "data:application/pdf;base64,AAAA" gives "AAAA". An
  // empty string has no second part, so `data` is undefined.
  const [, data] = baseData.split(',');
  return (
    <View style={styles.page}>
      <FontedText role="heading" text={title} style={fontStyles.h4} />
      <View style={styles.page}>{data ? <PdfPages source={{ base64: data }} /> : null}</View>
      <OrvantaButton
        isFullWidth
        text={translate('customerportal', 'download_certificate_button')}
        onPress={() =>
          data && void DownloadAndShare({ data, fileName: title, isNumbered: false, opens: mustOpenToSave(), onFail })
        }
      />
    </View>
  );
}

/**
 * Used for the whole page and for the area of the PDF, which therefore fills the height left by
 * the heading and the button.
 */
const styles = StyleSheet.create({ page: { flex: 1, gap: 12 } });
