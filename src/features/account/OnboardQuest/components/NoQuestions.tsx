import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';

const en = { title: 'No questions for now', hint: 'You can go on from your home page at any time.' };
const bd: typeof en = { title: 'এখন কোনো প্রশ্ন নেই', hint: 'আপনি যেকোনো সময় হোম পেজ থেকে আবার শুরু করতে পারেন।' };

export function NoQuestions({ onClose }: { onClose: () => void }) {
  const { translate } = useLocalization();
  const { title, hint } = useOwnTexts({ en, bd });
  return (
    <>
      <HeaderInnerPage
        title={translate('onboardingquestionnaire', 'heading')}
        showBackButton={false}
        onPressClose={onClose}
      />
      <ListState title={title} subTitle={hint} />
    </>
  );
}
