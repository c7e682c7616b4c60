import type { MembershipTier } from '@/base/profile';
import { COLORS } from '@/base/theme/palette';
import type { CarePathway, CarePathways, PathwayService } from '@/services/requests/carePathways';

const { blue2, purple, darkblue, dot3, teal, darkestgray } = COLORS;

const order = [
  'about',
  'PreventionEarlyDiagnosis',
  'AccessToTreatments',
  'OngoingCare',
  'FinancialSupport',
] as const satisfies (keyof CarePathways)[];

/** The colours of the square beside a pathway's title, by page. */
const colours: (readonly string[] | undefined)[] = [undefined, [blue2, purple], [darkblue], [dot3], [teal]];

export type PathwayPage = {
  title?: string;
  titleInBd?: string;
  description: string;
  descriptionInBd: string;
  basicData: PathwayService[];
  standardData: PathwayService[];
  premiumData: PathwayService[];
  /** A key of `LandingVitalisImages`. */
  source?: string;
  color?: readonly string[];
  txtColor: string;
};

/** Throws if a tier is missing, as it would otherwise look like a tier without services. */
export function getPathInfoTransformedData(pathway: Partial<CarePathway> | undefined, page: number): PathwayPage {
  const { title, titleInBd, summary = '', summaryInBd, image, tier } = pathway ?? {};
  function servicesOf(name: MembershipTier) {
    if (!tier) return [];
    const services = tier.find((entry) => entry.name === name)?.services;
    if (!services) throw new Error(`a pathway without services for ${name}`);
    return services.filter((service) => service.name !== 'View Details');
  }
  return {
    title,
    titleInBd: titleInBd || title,
    description: summary,
    descriptionInBd: summaryInBd || summary,
    basicData: servicesOf('Basic'),
    standardData: servicesOf('Standard'),
    premiumData: servicesOf('Premium'),
    source: image,
    color: colours[page],
    txtColor: darkestgray,
  };
}

/** The introduction, then the four pathways. */
export const pathwayPages = (pathways: Partial<CarePathways>) =>
  order.map((key, page) => getPathInfoTransformedData(pathways[key], page));
