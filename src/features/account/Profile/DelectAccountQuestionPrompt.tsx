import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { type DeletionReason, getDeletionReasons, saveDeletionReason } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useLoad } from '@/state/hooks/useLoad';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Radio } from '@/ui/choices/Radio';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { CustomHeader } from '@/ui/headers/CustomHeader';
import { PageFoot } from '@/ui/pages/PageFoot';

/** Asks why the user is leaving. An answer is required. */
export default function DelectAccountQuestionPrompt() {
  const { translate } = useLocalization();
  const uuId = useAuth().profile?.uuid;
  const notSaved = useNotSaved();
  const run = useOneAtATime();
  const title = translate('profile', 'del_prompt_question_page_title');
  const [questionId, setQuestionId] = useState<DeletionReason['id']>();
  const { data: reasons, hasFailed, reload } = useLoad('reasons', async () => (await getDeletionReasons()).data.data);

  function goOn() {
    if (questionId === undefined) return showErrorToast('Please select an option');
    OrvantaToast.onPress(); // hides an earlier validation toast
    void run((isStillOpen) =>
      saveDeletionReason({ questionId, uuId }).then(() => isStillOpen() && open('DelectAccountPrompt'), notSaved),
    );
  }

  return (
    <View style={styles.page}>
      <CustomHeader
        subTitle={title}
        headerType="large"
        isProgressBar={false}
        showBackBtn
        backHandler={() => open('dashboard')}
      />
      <ScrollView contentContainerStyle={styles.reasons}>
        {hasFailed && <ListState hasFailed onRetry={reload} />}
        <RadioGroup<DeletionReason['id'] | undefined>
          aria-label={title}
          direction="column"
          value={questionId}
          onValueChange={setQuestionId}
        >
          {reasons?.map(({ id, question }) => (
            <Radio key={id} value={id} label={question} customContainerStyle={styles.reason} />
          ))}
        </RadioGroup>
      </ScrollView>
      <PageFoot above={8}>
        <OrvantaButton isFullWidth text={translate('profile', 'delect_question_btn')} onPress={goOn} />
      </PageFoot>
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  reasons: { padding: 16 },
  reason: { paddingVertical: 8, borderBottomWidth: 1, borderColor: COLORS.gray },
});
