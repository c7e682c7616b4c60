/*
 * Gives the camera instructions in English or Bengali; `PhotoPicker` falls back to them when its
 * caller supplies no text of its own for a refused permission.
 */
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';

const en =
  'To take your profile picture, Vitalis needs access to your camera. Enable camera access through **Settings > App > Orvanta Vitalis BD > Permissions.**';
const bd =
  'ছবি তোলার জন্য, Vitalis-এর আপনার ক্যামেরায় অ্যাক্সেস প্রয়োজন। **সেটিংস > অ্যাপ > Orvanta Vitalis BD > Permissions.** এ গিয়ে ক্যামেরা অ্যাক্সেস দিন ।';

/** Says how to let the app use the camera. */
export const AccessParagraph = () => <MarkedParagraph text={useOwnTexts({ en, bd })} />;
