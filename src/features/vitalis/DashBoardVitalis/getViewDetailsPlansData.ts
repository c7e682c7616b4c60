import { convertBase64StringToImg } from '@/base/images';
import type { PlanGroup, PlanModalContent } from '@/features/vitalis/MembershipPlans/planContent';
import type { MembershipPlanDetails } from '@/services/requests/carePathways';

type Limit = MembershipPlanDetails['planLimit'][number];

const groupsOf = ({ plans = [] }: Limit): PlanGroup[] =>
  plans.map(({ image, title, titleInBd, detailList }) => ({
    image: image ? { uri: convertBase64StringToImg(image) } : undefined,
    title,
    titleInBd,
    bulletList: detailList.map(({ subtitle, subtitleInBd, url }) => ({
      label: subtitle,
      labelInBd: subtitleInBd,
      url,
    })),
  }));

const isSection = (limit: Limit | undefined): limit is Limit => !!limit?.title && !!limit.plans;

/** The plan sheet's content. */
export function getViewDetailsPlansData(details: MembershipPlanDetails | undefined): PlanModalContent | undefined {
  if (!details) return undefined;
  const [first, second, third] = details.planLimit;
  return {
    title: details.title,
    titleInBd: details.titleInBd,
    subTitle: first?.title ?? '',
    subTitleInBd: first?.titleInBd ?? '',
    plans1: first ? groupsOf(first) : [],
    ...(isSection(second) && { subTitle2: second.title, subTitle2InBd: second.titleInBd, plans2: groupsOf(second) }),
    ...(isSection(third) && { subTitle3: third.title, subTitle3InBd: third.titleInBd, plans3: groupsOf(third) }),
  };
}
