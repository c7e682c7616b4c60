import Eye from 'lucide-react-native/icons/eye';
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../base/palette';
import { fontFamily, fontStyles } from '../../../base/theme';
import { callHotline } from '../../../platform/callHotline';
import type { PickedImage } from '../../../platform/formFileTypes';
import { submitLoanRequest } from '../../../services/requests/serviceRequests';
import { useAuth } from '../../../state/AuthProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { useOneAtATime } from '../../../state/useOneAtATime';
import { FontedText } from '../../../ui/FontedText/FontedText';
import { ServerErrorModal } from '../../../ui/ServerErrorModal/ServerErrorModal';
import { DocumentPreview } from './components/DocumentPreview';
import { LoanStepPage } from './components/LoanStepPage';
import { type LoanDraft, useLoanDraft } from './loanDraft';
import { loanRequest, loanSections, type SummaryRow } from './loanSections';
import { loanSteps } from './loanSteps';

const en = { edit: 'Edit', view: 'View', none: 'Not given' };
const bd: typeof en = { edit: 'সম্পাদনা করুন', view: 'দেখুন', none: 'দেওয়া হয়নি' };
const useTexts = () => (useLocalization().language === 'bd' ? bd : en);

/** The whole request, to read again before it is sent. */
export default function Summary(): React.JSX.Element {
  const texts = useTexts();
  const uuid = useAuth().profile?.uuid;
  const run = useOneAtATime();
  const draft = useLoanDraft();
  const sections = loanSections(draft);
  const [shown, show] = useState<PickedImage>();
  const [hasFailed, setHasFailed] = useState(false);
  const hide = () => setHasFailed(false);

  function submit() {
    hide();
    const missing = sections.find(({ rows }) => !rows.length);
    if (missing) return open(missing.step);
    if (!uuid) return;
    void run(async () => {
      try {
        const documents = sections.flatMap(({ rows }) => rows.flatMap((row) => row.documents ?? []));
        const { data: answer } = await submitLoanRequest(uuid, loanRequest(draft as LoanDraft), documents);
        if (!answer.status) throw new Error('The request was refused.');
        open('LoanSubmissionFinalScreen', { receiptNumber: answer.data?.receiptNumber });
      } catch {
        setHasFailed(true);
      }
    });
  }
  return (
    <LoanStepPage step="Summary" buttonText="Submit" onNext={submit}>
      {sections.map(({ step, rows }) => (
        <View key={step} style={styles.section}>
          <View style={styles.line}>
            <FontedText role="heading" text={loanSteps[step]} style={styles.title} />
            <Pressable
              role="button"
              aria-label={`${texts.edit}: ${loanSteps[step]}`}
              onPress={() => open(step)}
              style={styles.button}
            >
              <Pencil size={20} color={COLORS.blue2} />
            </Pressable>
          </View>
          {rows.map((row) => (
            <Row key={row.label} {...row} onShow={show} />
          ))}
        </View>
      ))}
      {shown && (
        <DocumentPreview
          picture={shown.mime.startsWith('image/') ? shown.path : undefined}
          name={shown.name}
          onClose={() => show(undefined)}
        />
      )}
      <ServerErrorModal
        isVisible={hasFailed}
        onPressPrimaryButton={submit}
        onPressSecondaryButton={callHotline}
        onPressClose={hide}
        onPressBackdrop={hide}
      />
    </LoanStepPage>
  );
}

function Row({ label, value, documents, onShow }: SummaryRow & { onShow: (file: PickedImage) => void }) {
  const texts = useTexts();
  return (
    <View>
      <FontedText text={label} color={COLORS.darkgray} style={styles.label} />
      {documents?.map(({ file }) => (
        <View key={file.path} style={styles.line}>
          <FontedText text={file.name} color={COLORS.blue2} style={styles.value} />
          <Pressable
            role="button"
            aria-label={`${texts.view} ${file.name}, ${label}`}
            onPress={() => onShow(file)}
            style={styles.button}
          >
            <Eye size={20} color={COLORS.blue2} />
          </Pressable>
        </View>
      ))}
      {!documents?.length && <FontedText text={documents ? texts.none : value} style={styles.value} />}
    </View>
  );
}

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  section: {
    gap: 12,
    paddingBottom: 16,
    borderBottomWidth: 8,
    borderBottomColor: COLORS.lightgray,
    marginHorizontal: -16,
    paddingHorizontal: 16,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  title: { ...fontStyles.h3, flex: 1 },
  button: { width: 44, height: 44, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: NotoSans.Regular, fontSize: 12, lineHeight: 17 },
  value: { flex: 1, fontFamily: NotoSans.Bold, fontSize: 14, lineHeight: 20 },
});
