/*
 * Builds the video, audio and chat choices for a consultation. The keys and icons are fixed, and
 * the tier affects just the wording.
 */
import type { LucideIcon } from 'lucide-react-native';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import Phone from 'lucide-react-native/icons/phone';
import Video from 'lucide-react-native/icons/video';
import type { TextKey } from '@/translations';
import type { Translate } from './cardiacResults';
import { CONSTANTS } from './constants';

export type ConsultationOption = { key: 'video' | 'audio' | 'chat'; title: string; icon: LucideIcon };

/** The consultation options, with labels that depend on the tier. */
export function getConsultationOptions(membershipType: string, translate: Translate): ConsultationOption[] {
  // The comparison is exact: "Premium" selects the first label of each pair, while any other
  // string, including "premium", selects the second.
  const isPremium = membershipType === CONSTANTS.PREMIUM;
  const text = (premium: TextKey<'cardiacassessment'>, others: TextKey<'cardiacassessment'>) =>
    translate('cardiacassessment', isPremium ? premium : others);
  // The array order is the order in which callers receive the options.
  return [
    { key: 'video', title: text('label_video_call', 'label_video_calls'), icon: Video },
    { key: 'audio', title: text('label_audio_call', 'label_audio_calls'), icon: Phone },
    { key: 'chat', title: text('label_chat', 'label_messages'), icon: MessageCircleMore },
  ];
}
