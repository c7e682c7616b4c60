import dayjs from 'dayjs';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { config } from '@/config';
import { DownloadAndShareUrlPdf } from '@/features/shared/Documents/DownloadAndShare';
import { useNotDownloaded } from '@/features/shared/Documents/useNotDownloaded';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { RowLink } from '@/ui/buttons/RowLink';
import { Accordian } from '@/ui/cards/Accordian';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomBar } from '@/ui/pages/BottomBar';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { FontedText } from '@/ui/text/FontedText';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import {
  CLAIM_DEADLINE,
  type ClaimFormEntry,
  deathClaim,
  importantNotes,
  livingClaim,
  relatedFormsData,
} from './claimGuide';
import { BulletList } from './components/BulletList';
import { useInsurerPage } from './useInsurerPage';

const before = `Please submit all claim documents within **${CLAIM_DEADLINE}** from the incurred date:`;
const after = '**N.B.** The company may ask for more information and documents.';
const sections = [
  { title: '1. Living Claim', entries: livingClaim, isClaim: true },
  { title: '2. Death Claim', entries: deathClaim, isClaim: true },
  { title: '3. Important Notes', entries: importantNotes, isClaim: false },
];

/** The timestamp in the file name keeps an earlier download from being overwritten. */
const download = ({ downloadName, downloadLink }: ClaimFormEntry, onFail: () => void) =>
  DownloadAndShareUrlPdf({ url: downloadLink, fileName: `${downloadName}_${dayjs().format('hmmss')}`, onFail });

/** Claim requirements, forms and the online submission link. English only, like the forms' rules. */
export default function ClaimSubmission() {
  const { translate } = useLocalization();
  const notDownloaded = useNotDownloaded();
  const portal = useInsurerPage();
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('customerportal', 'heading_claim_submission_home')}
        onPressBack={goBack}
        showCloseButton={false}
      />
      <ScrollView style={styles.page}>
        {sections.map(({ title, entries, isClaim }, index) => (
          <Accordian key={title} title={title} show={!index} CustomTextColor={styles.title} style={styles.section}>
            {isClaim && <MarkedParagraph text={before} style={styles.text} />}
            <BulletList data={entries} />
            {isClaim && <MarkedParagraph text={after} style={[styles.text, styles.after]} />}
          </Accordian>
        ))}
        <View style={styles.forms}>
          <FontedText role="heading" text="Related Forms" style={fontStyles.h3} />
          {relatedFormsData.map((form, index) => (
            <View key={form.id} style={[styles.form, index < relatedFormsData.length - 1 && styles.ruled]}>
              <FontedText text={form.description} style={[styles.text, styles.description]} />
              <RowLink
                text="Download"
                aria-label={`Download ${form.downloadName}`}
                onPress={() => void download(form, notDownloaded)}
              />
            </View>
          ))}
        </View>
      </ScrollView>
      <BottomBar text="Submit Claim Online" onPress={() => portal.show(config.CLAIM_PORTAL_PAGE)} />
      <ModalWithWebview {...portal.sheet} />
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  title: { color: COLORS.black },
  section: { padding: 16 },
  text: { fontSize: 14, lineHeight: 21 },
  after: { marginTop: 16 },
  forms: { padding: 16, paddingTop: 24 },
  form: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  ruled: { borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  description: { flex: 1 },
});
