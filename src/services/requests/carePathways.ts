import type { MembershipTier } from '../../base/profile';
import { call } from './call';

export type CarePathwayCard = {
  id: string | number;
  title: string;
  titleInBd: string;
  /** A key of `dashboardIcons`. */
  image?: string;
  /** A gradient. */
  colorCode: string[];
  newTag?: boolean;
  membershipTag?: MembershipTier | null;
  membershipTagInBd?: string | null;
  /** Names the feature behind the card; it is no address. */
  url?: string;
};
/** One with an `url` is a link; the address itself is never opened. */
export type PathwayService = { name: string; nameInBd: string; url?: string | null };
type Described = { title: string; titleInBd: string; summary?: string; summaryInBd?: string; image: string };
export type CarePathway = Described & { tier?: { name: MembershipTier; services: PathwayService[] }[] };
export type CarePathways = {
  about: Described & { pathways: { name: string; nameInBd: string }[] };
} & Record<'PreventionEarlyDiagnosis' | 'AccessToTreatments' | 'OngoingCare' | 'FinancialSupport', CarePathway>;
export type MembershipPlanDetails = {
  title: string;
  titleInBd: string;
  planLimit?: {
    title?: string;
    titleInBd?: string;
    plans?: {
      /** Bare base64. */
      image: string;
      title: string;
      titleInBd: string;
      detailList: { subtitle: string; subtitleInBd: string; url?: string | null }[];
    }[];
  }[];
};
type ServiceGroup = 'Health Tools' | 'Doctor Services' | 'Health Mart' | 'Member Perks';
export type Cards = {
  membership: Record<MembershipTier, CarePathwayCard[]>;
  typeOfService: Record<ServiceGroup, CarePathwayCard[]>;
};

export const getCarePathWay = (uuid: string) =>
  call<{ carePathways?: CarePathways }>('GET', 'carePathWay', 'getCarePathWay', { path: { uuid } });

export const getVitalisCarePathways = (uuid: string) =>
  call<Cards>('GET', 'careVitalisPathways', 'careVitalisPathways', { path: { uuid } });

/** The Premium plan first, then the Standard one. */
export const getViewDetailsData = (uuid: string) =>
  call<{ viewDetails?: { membershipType?: MembershipPlanDetails[] } }>('GET', 'carePathWay', 'getViewDetails', {
    path: { uuid },
  });
