import type { LucideIcon } from 'lucide-react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import type { PictureProps } from '@/ui/photos/Picture';

/** A plan, with the insurer's page about it. */
export type PlanBullet = { label: string; labelInBd?: string; url?: string | null };
export type PlanGroup = {
  title: string;
  titleInBd?: string;
  icon?: LucideIcon;
  image?: PictureProps['source'];
  bulletList: PlanBullet[];
};
/** The plans that bring a membership, in up to three sections. A section's subtitle says what the policy must be worth. */
export type PlanModalContent = {
  title: string;
  titleInBd?: string;
  subTitle: string;
  subTitleInBd?: string;
  plans1: PlanGroup[];
  subTitle2?: string;
  subTitle2InBd?: string;
  plans2?: PlanGroup[];
  subTitle3?: string;
  subTitle3InBd?: string;
  plans3?: PlanGroup[];
};

/** Chooses the Bangla twin of a text where there is one. */
export function useTwin() {
  const isBangla = useLocalization().language === 'bd';
  return (english: string | undefined, bangla: string | undefined) => (isBangla && bangla) || english;
}
