import type { StyleProp, ViewStyle } from 'react-native';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { PreviewNotice } from '@/ui/feedback/PreviewNotice';

const en = 'This is a preview. Nothing is saved, and no reminder will ring.';
const bd = 'এটি একটি প্রিভিউ। কিছুই সেভ হবে না এবং কোনও রিমাইন্ডার বাজবে না।';

/** Warns that no reminder is sent, as a patient might otherwise rely on one. */
export const NoReminderNotice = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <PreviewNotice text={useOwnTexts({ en, bd })} style={style} />
);
