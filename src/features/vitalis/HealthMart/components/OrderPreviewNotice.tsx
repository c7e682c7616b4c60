import type { StyleProp, ViewStyle } from 'react-native';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { PreviewNotice } from '@/ui/feedback/PreviewNotice';

const en = 'This is a preview with sample data. No order is sent.';
const bd = 'এটি নমুনা তথ্যসহ একটি প্রিভিউ। কোনো অর্ডার পাঠানো হয় না।';

/** No service takes orders yet, and a patient must not wait for medicines that never come. */
export function OrderPreviewNotice({ style }: { style?: StyleProp<ViewStyle> }) {
  const text = useOwnTexts({ en, bd });
  return <PreviewNotice text={text} style={style} />;
}
