import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { PreviewNotice } from '@/ui/feedback/PreviewNotice';

const en = 'This is a preview with sample data. Nothing is sent to Orvanta.';
const bd = 'এটি নমুনা তথ্যসহ একটি প্রিভিউ। অরভান্তার কাছে কিছুই পাঠানো হয় না।';

/** Customers can reach the loan and service requests, but no server accepts them yet. */
export const SampleNotice = () => <PreviewNotice text={useOwnTexts({ en, bd })} />;
