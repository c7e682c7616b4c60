import { useLocalization } from '@/state/LocalizationProvider';
import { NoData } from '@/ui/feedback/NoData/NoData';

/** The dictionary has it in English only. */
const bangla = 'এই মুহূর্তে দেখানোর মতো কিছু নেই।\nঅনুগ্রহ করে অপেক্ষা করুন বা পরে আবার চেষ্টা করুন।';

export function NoContent() {
  const { translate, language } = useLocalization();
  return <NoData title={language === 'bd' ? bangla : translate('notifications', 'NoPolicyAlert_text')} subTitle="" />;
}
