import type { LucideIcon } from 'lucide-react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import type { PictureProps } from '@/ui/photos/Picture';

/** A plan, with the URL of its page on the insurer's site. */
export type PlanBullet = { label: string; labelInBd?: string; url?: string | null };
export type PlanGroup = {
  title: string;
  titleInBd?: string;
  icon?: LucideIcon;
  image?: PictureProps['source'];
  bulletList: PlanBullet[];
};
/**
 * The plans that qualify for a membership, in up to three sections. A section's subtitle gives the minimum policy
 * value.
 */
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

/** In Bangla, picks a text's Bangla version if there is one. */
export function useTwin() {
  const isBangla = useLocalization().language === 'bd';
  return (english: string | undefined, bangla: string | undefined) => (isBangla && bangla) || english;
}
