/*
 * Shows a message without a subtitle, handing useOwnTexts the dictionary's text as the English one
 * and a constant as the Bangla one.
 */
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { NoData } from '@/ui/feedback/NoData/NoData';

/** The dictionary has it in English only. */
const bangla = 'এই মুহূর্তে দেখানোর মতো কিছু নেই।\nঅনুগ্রহ করে অপেক্ষা করুন বা পরে আবার চেষ্টা করুন।';

export function NoContent() {
  const { translate } = useLocalization();
  const title = useOwnTexts({ en: translate('notifications', 'NoPolicyAlert_text'), bd: bangla });
  return <NoData title={title} subTitle="" />;
}
