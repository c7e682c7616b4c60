import type { StaticScreenProps } from '@react-navigation/native';
import { useLeadGen } from '@/state/LeadGenProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { isInStack, returnTo } from '@/state/navigation';
import { CustomFeedBackLeadGen } from './components/CustomFeedBackLeadGen';

/** Without `show`, the user has already sent a lead today. */
type Props = StaticScreenProps<{ show?: boolean } | undefined>;

const received = {
  picture: require('./pictures/lead.svg'),
  texts: ['feedback_whatsapp_title', 'feedback_whatsapp_subtitle'],
} as const;
const knownAlready = {
  picture: require('./pictures/upload.svg'),
  texts: ['feedback_upload_title', 'feedback_upload_subtitle_1', 'feedback_upload_subtitle_2'],
} as const;

/** Shows the result of submitting a lead. */
export default function LeadGenFeedBack({ route }: Props) {
  const { translate } = useLocalization();
  const { exitNav } = useLeadGen();
  const { picture, texts } = route.params?.show ? received : knownAlready;
  const [title, description, altDescription] = texts.map((key) => translate('leadgenform', key));
  return (
    <CustomFeedBackLeadGen
      {...{ title, description, altDescription }}
      centerImg={picture}
      // The screen where the lead began may no longer be in the stack.
      onPressClose={() => returnTo(isInStack(exitNav) ? exitNav : 'dashboard')}
      onPressButton={() => returnTo('Home')}
    />
  );
}
