import { useLocalization } from '@/state/LocalizationProvider';
import { HeaderInnerPage } from '@/ui/HeaderInnerPage/HeaderInnerPage';
import { ListState } from '@/ui/ListState/ListState';

const en = { title: 'No questions for now', hint: 'You can go on from your home page at any time.' };
const bd: typeof en = { title: 'এখন কোনো প্রশ্ন নেই', hint: 'আপনি যেকোনো সময় হোম পেজ থেকে আবার শুরু করতে পারেন।' };

export function NoQuestions({ onClose }: { onClose: () => void }) {
  const { translate, language } = useLocalization();
  const { title, hint } = language === 'bd' ? bd : en;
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
