import { type ReactNode, type Ref, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { CustomHeader } from '@/ui/headers/CustomHeader';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { PageFoot } from '@/ui/pages/PageFoot';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';
import type { ConsultationMode } from '../journey';

type Props = {
  question: string;
  mode: ConsultationMode | undefined;
  /** The answer controls. */
  children: ReactNode;
  scrollRef?: Ref<ScrollView>;
  onNext: () => void;
  /** Called when the close button is tapped. */
  onClose?: () => void;
  /** Called when the user confirms quitting. */
  onQuit: () => void;
};

/** One question before a consultation. */
export function SymptomPage({ question, mode, children, scrollRef, onNext, onClose, onQuit }: Props) {
  const { translate } = useLocalization();
  const [isQuitting, setIsQuitting] = useState(false);
  const stay = () => setIsQuitting(false);
  return (
    <KeyboardRoom style={styles.page}>
      <CustomHeader
        subTitle={question}
        isProgressBar={false}
        showBackBtn
        backHandler={goBack}
        showCloseBtn
        closeHandler={() => {
          onClose?.();
          setIsQuitting(true);
        }}
      />
      <ScrollView ref={scrollRef} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.answers}>
        {children}
      </ScrollView>
      <PageFoot edge="line" above={16}>
        <OrvantaButton isFullWidth text={translate('freedoctorconsultation', 'next_button')} onPress={onNext} />
      </PageFoot>
      <ToastPopup />
      <QuitQuestion
        isVisible={isQuitting}
        title={mode ? translate('freedoctorconsultation', `${mode}_quit_modal_header`) : ''}
        description={translate('freedoctorconsultation', 'modal_text_info')}
        button={translate('freedoctorconsultation', 'proceed_button')}
        onQuit={onQuit}
        onClose={stay}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  answers: { flexGrow: 1, padding: 16 },
});
