import Eye from 'lucide-react-native/icons/eye';
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import type { PickedImage } from '@/platform/formFileTypes';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { open } from '@/state/navigation';
import { FontedText } from '@/ui/text/FontedText';
import { DocumentPreview } from './components/DocumentPreview';
import { LoanStepPage } from './components/LoanStepPage';
import { SampleNotice } from './components/SampleNotice';
import { useLoanDraft } from './loanDraft';
import { loanSections, type SummaryRow } from './loanSections';
import { loanSteps } from './loanSteps';

const en = { edit: 'Edit', view: 'View', none: 'Not given' };
const bd: typeof en = { edit: 'সম্পাদনা করুন', view: 'দেখুন', none: 'দেওয়া হয়নি' };
const useTexts = () => useOwnTexts({ en, bd });

/** The whole request, for review. */
export default function Summary(): React.JSX.Element {
  const texts = useTexts();
  const draft = useLoanDraft();
  const sections = loanSections(draft);
  const [shown, show] = useState<PickedImage>();
  return (
    <LoanStepPage step="Summary" buttonText="Submit" onNext={() => open('LoanSubmissionFinalScreen')}>
      <SampleNotice />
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
    </LoanStepPage>
  );
}

function Row({ label, value, documents, onShow }: SummaryRow & { onShow: (file: PickedImage) => void }) {
  const texts = useTexts();
  return (
    <View>
      <FontedText text={label} color={COLORS.darkgray} style={styles.label} />
      {documents?.map((file) => (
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
  label: textStyles.caption,
  value: { flex: 1, ...textStyles.bold },
});
