import { getUrl } from '../endpoints';
import { call, send } from './call';

type Id = string | number;

export type WhatsNewItem = {
  id: Id;
  name: string;
  /** The picture's address. */
  image: string;
  summary: string;
  summaryInBd: string;
  link?: { url?: string };
  /** The page offers a consultation. */
  isButtonAvailable?: boolean;
};
export type ExternalResource = {
  title: string;
  titleInBd: string;
  summary: string;
  summaryInBd: string;
  /** A key of `dashboardIcons`, as in the next two records. */
  image: string;
  link: { name: string; nameInBd: string; url: string };
};
export type DashboardNotificationCard = {
  id: number;
  category: 'daily health assessment' | 'onboarding' | 'membership upgrade' | 'Policy due date' | 'create account';
  order: number;
  type: 'link';
  image: string;
  title: string;
  titleInBd: string;
  link: { name: string; nameInBd: string; url?: string | null };
  progressInfo?: {
    numberOfQuestion: number;
    numberOfQuestionAnswered: number;
    /** Percent, perhaps as a text with its sign. */
    stage?: string | number | null;
    status?: string | null;
  };
  dailyAssessmentAnsweredList?: unknown[];
  questionsAnswered?: { id: number; answers: { id?: number; text: string }[] }[];
};
export type HealthInformationItem = {
  /** "BMI Calculator", "Cardiac Assessment" and the others: says which tool it is. */
  name: string;
  nameInBd: string;
  urlName?: string;
  urlNameInBd?: string;
  image?: string;
  /** Empty while the tool was never used. */
  result?: string | null;
  resultInBd?: string | null;
  color?: string | null;
  assessmentDate?: string | null;
  /** Kilograms. */
  bmiWeight?: number | null;
  /** Feet as a decimal. */
  bmiHeight?: number | null;
  /** A number, a blank and a unit, as the next one. */
  bloodPressure?: string | null;
  cholesterol?: string | null;
};
type LinkKind = 'FEATURE' | 'INTERNAL' | 'EXTERNAL';
export type BestDealItem = {
  id: Id;
  /** A PNG picture as bare base64, as all pictures below. */
  image: string;
  urlType: LinkKind;
  /** The route of a "FEATURE". */
  navigation?: string;
  url?: string;
};
export type OfferBannerItem = { id: Id; image: string; navigationType: LinkKind; navigation?: string; url?: string };
export type OfferBannerClick = {
  offerBannerId: Id;
  uuid?: string;
  isClickBanner: boolean;
  isClickConsultNow: boolean;
};
export type OfferCategory = { id: Id; title: string; description: string; imageFile: string };
export type OfferVendor = OfferCategory & { totalOffers: number };
/** `validity` is an ISO 8601 date, `urlLink` the offer's document. */
export type Offer = OfferCategory & { validity: string; urlLink: string };

const referenceId = (uuid: string) => ({ 'X-referenceid': uuid });

export const getNewOfferList = () => call<{ newOffers?: WhatsNewItem[] }>('GET', 'homeDashboard', 'getWhatsNew');

export const getResources = () =>
  call<{ externalResources?: ExternalResource[] }>('GET', 'homeDashboard', 'getExternalResource');

export const getNotifications = (uuid: string) =>
  call<{ notifications?: DashboardNotificationCard[] }>('GET', 'homeDashboard', 'getNotificationCardsLatest', {
    path: { uuid },
    headers: referenceId(uuid),
  });

export const getMyHealth = (uuid: string) =>
  call<{ healthInformation?: HealthInformationItem[] }>('GET', 'homeDashboard', 'getMyHealth', {
    query: { uuid: `version3_${uuid}` },
  });

export const getDashBoardIcons = (membership: string) =>
  call('GET', 'homeDashboard', 'getDashBoardIcons', { query: { membership } });

export const getVisitedIcons = (uuid: string) =>
  call<{ data?: { isRamadanCardShow?: boolean; dailyAssessmentCompleted?: boolean } }>(
    'GET',
    'homeDashboard',
    'getVisitedIcons',
    { path: { uuid } },
  );

export const getShowLeadValue = (uuid: string) =>
  call<{ showLead?: boolean }>('GET', 'homeDashboard', 'getShowLeadValue', { path: { uuid } });

export const getMyOfferCategory = () => call<{ data?: OfferCategory[] }>('GET', 'homeDashboard', 'getOfferCategorys');

export const getMyOfferVendors = (categoryId: Id) =>
  send<{ data?: OfferVendor[] }>('GET', `${getUrl('homeDashboard', 'getOfferVendors')}:categoryId`, {
    path: { categoryId },
  });

export const getMyOfferDiscounts = (vendorId: Id) =>
  send<{ data?: Offer[] }>('GET', `${getUrl('homeDashboard', 'getOfferDiscounts')}:vendorId`, { path: { vendorId } });

export const getBestDealsList = ({ memberType, uuid }: { memberType: string; uuid: string }) =>
  call<{ data?: BestDealItem[] }>('GET', 'homeDashboard', 'getbestDeals', {
    query: { membership: memberType },
    headers: referenceId(uuid),
  });

export const getOfferBanner = ({ mobileNo, uuid }: { mobileNo?: string | null; uuid: string }) =>
  call<{ data?: OfferBannerItem | null }>('GET', 'homeDashboard', 'offerBannerDeals', {
    query: { mobileNo },
    headers: referenceId(uuid),
  });

export const getOfferBannerClick = (body: OfferBannerClick) =>
  call<{ data?: { consultNow?: boolean } }>('POST', 'homeDashboard', 'offerBannerActivityLog', { body });
