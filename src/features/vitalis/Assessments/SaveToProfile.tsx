import { useLocalization } from '@/state/LocalizationProvider';
import { Checkbox } from '@/ui/choices/Checkbox';
import type { Assessment } from './JourneyPage';

type Props = { assessment: Assessment; isChecked: boolean; onCheck: (isChecked: boolean) => void };

/** When checked, the answer is also saved to the person's profile. */
export const SaveToProfile = ({ assessment, ...box }: Props) => (
  <Checkbox {...box}>{useLocalization().translate(assessment, 'label_save_to_profile')}</Checkbox>
);
