/*
 * Loads what the home dashboard shows, from news and notification cards to health results, icons
 * and offers, and reports clicks on the offer banner. The readers come first, the exported types
 * are derived from them, and the requests below pass the same readers as `read`, so editing a
 * reader changes both the accepted answer and the type that callers see. The vendor and discount
 * lists build their URL with getUrl and go through `send`; the other requests name their endpoint
 * to `call`.
 */
import { getUrl } from '../endpoints';
import { call, send } from './call';
import {
  anything,
  flag,
  list,
  nullable,
  number,
  oneOf,
  optional,
  type Read,
  record,
  required,
  text,
  textOrNumber,
} from './readers';

type Id = string | number;

const whatsNewItem = record(
  {
    id: textOrNumber,
    name: text,
    /** The image's URL. */
    image: text,
    summary: text,
    summaryInBd: text,
    link: record({ url: optional(text) }),
    /** The page offers a consultation. */
    isButtonAvailable: optional(flag),
  },
  ['id', 'name', 'image', 'summary', 'summaryInBd'],
);
export type WhatsNewItem = Read<typeof whatsNewItem>;

const externalResource = record({
  title: text,
  titleInBd: text,
  summary: text,
  summaryInBd: text,
  /** A key of `dashboardIcons`, as in the next two records. */
  image: text,
  link: record({ name: text, nameInBd: text, url: text }),
});
export type ExternalResource = Read<typeof externalResource>;

const notificationCard = record(
  {
    id: number,
    /** "daily health assessment", "onboarding", "membership upgrade", "Policy due date" or "create account". */
    category: text,
    order: number,
    type: text,
    image: text,
    title: text,
    titleInBd: text,
    link: record({ name: text, nameInBd: text, url: nullable(text) }),
    progressInfo: optional(
      record({
        numberOfQuestion: number,
        numberOfQuestionAnswered: number,
        /** Percent, perhaps as a text with its sign. */
        stage: nullable(textOrNumber),
        status: nullable(text),
      }),
    ),
    dailyAssessmentAnsweredList: optional(list(anything)),
    questionsAnswered: optional(list(record({ id: required(number), answers: list(record({ id: number, text })) }))),
  },
  ['category', 'title', 'titleInBd'],
);
export type DashboardNotificationCard = Read<typeof notificationCard>;

/**
 * The measurements differ in form: weight and height are numbers, while blood pressure and
 * cholesterol are texts that must be split before calculating. A bmiHeight of 5.5 means five feet
 * six inches, not five feet five.
 */
const healthInformationItem = record(
  {
    /** Identifies the tool: "BMI Calculator", "Cardiac Assessment" and so on. */
    name: text,
    nameInBd: text,
    urlName: optional(text),
    urlNameInBd: optional(text),
    image: optional(text),
    /** Empty while the tool was never used. */
    result: nullable(text),
    resultInBd: nullable(text),
    color: nullable(text),
    assessmentDate: nullable(textOrNumber),
    /** Kilograms. */
    bmiWeight: nullable(number),
    /** Feet as a decimal. */
    bmiHeight: nullable(number),
    /** A number, a space and a unit, like the next field. */
    bloodPressure: nullable(text),
    cholesterol: nullable(text),
  },
  ['name', 'nameInBd'],
);
export type HealthInformationItem = Read<typeof healthInformationItem>;

/**
 * The same three kinds arrive under two names: bestDeal reads them from `urlType`, offerBanner
 * from `navigationType`. A kind added here applies to both.
 */
const linkKind = oneOf('FEATURE', 'INTERNAL', 'EXTERNAL');
/**
 * Plain fields rather than a record, so that bestDeal and offerBanner can spread them and each add
 * its own field for the kind.
 */
const linkedPicture = {
  id: textOrNumber,
  /** A PNG image as bare base64, like all images below. */
  image: text,
  /** The route of a "FEATURE". */
  navigation: optional(text),
  url: optional(text),
};
const bestDeal = record({ ...linkedPicture, urlType: linkKind });
export type BestDealItem = Read<typeof bestDeal>;
const offerBanner = record({ ...linkedPicture, navigationType: linkKind }, ['image', 'navigation', 'url']);
export type OfferBannerItem = Read<typeof offerBanner>;
export type OfferBannerClick = {
  offerBannerId?: Id;
  uuid?: string;
  isClickBanner: boolean;
  isClickConsultNow: boolean;
};

/**
 * Shared by the category, vendor and offer readers, so a field changed here changes all three
 * exported types.
 */
const offerFields = { id: textOrNumber, title: text, description: text, imageFile: text };
/**
 * `as const` keeps the four names as literal types; otherwise the array would widen to string[]
 * and no longer tell the compiler which keys it lists.
 */
const offerContent = ['id', 'title', 'description', 'imageFile'] as const;
const offerCategory = record(offerFields, offerContent);
export type OfferCategory = Read<typeof offerCategory>;
const offerVendor = record({ ...offerFields, totalOffers: number }, offerContent);
export type OfferVendor = Read<typeof offerVendor>;
/**
 * `validity` is left out of the key list, while `urlLink` is added to the four shared names.
 */
const offer = record({ ...offerFields, validity: textOrNumber, urlLink: text }, [...offerContent, 'urlLink']);
/** `validity` is an ISO 8601 date, `urlLink` the offer's document. */
export type Offer = Read<typeof offer>;

/**
 * Used for the notification cards, best deals and offer banner. The cards send the uuid in the
 * path as well; for the other two this header is the only place that carries it.
 */
const referenceId = (uuid: string) => ({ 'X-referenceid': uuid });

export const getNewOfferList = () =>
  call('GET', 'homeDashboard', 'getWhatsNew', { read: record({ newOffers: list(whatsNewItem) }) });

export const getResources = () =>
  call('GET', 'homeDashboard', 'getExternalResource', { read: record({ externalResources: list(externalResource) }) });

export const getNotifications = (uuid: string) =>
  call('GET', 'homeDashboard', 'getNotificationCardsLatest', {
    path: { uuid },
    headers: referenceId(uuid),
    read: record({ notifications: list(notificationCard) }),
  });

/**
 * The caller passes the bare uuid: "ab12" is sent as "version3_ab12", and a value that already had
 * the prefix would get it twice.
 */
export const getMyHealth = (uuid: string) =>
  call('GET', 'homeDashboard', 'getMyHealth', {
    query: { uuid: `version3_${uuid}` },
    read: record({ healthInformation: list(healthInformationItem) }),
  });

/**
 * Passes no reader, unlike the other requests here, so the shape of the answer is not declared and
 * callers have to establish it themselves.
 */
export const getDashBoardIcons = (membership: string) =>
  call('GET', 'homeDashboard', 'getDashBoardIcons', { query: { membership } });

export const getVisitedIcons = (uuid: string) =>
  call('GET', 'homeDashboard', 'getVisitedIcons', {
    path: { uuid },
    read: record({ data: record({ isRamadanCardShow: flag, dailyAssessmentCompleted: flag }) }),
  });

/**
 * The flag is read from the top level of the answer, not from under `data` as in getVisitedIcons.
 */
export const getShowLeadValue = (uuid: string) =>
  call('GET', 'homeDashboard', 'getShowLeadValue', { path: { uuid }, read: record({ showLead: flag }) });

export const getMyOfferCategory = () =>
  call('GET', 'homeDashboard', 'getOfferCategorys', { read: record({ data: list(offerCategory) }) });

/**
 * No slash stands between the endpoint and the placeholder, so the id becomes a path segment of
 * its own only if the configured endpoint ends in one: "vendors/" and 7 give "vendors/7", but
 * "vendors" gives "vendors7".
 */
export const getMyOfferVendors = (categoryId: Id) =>
  send('GET', `${getUrl('homeDashboard', 'getOfferVendors')}:categoryId`, {
    path: { categoryId },
    read: record({ data: list(offerVendor) }),
  });

/**
 * Appends the vendor id in the same way, so this endpoint depends on its trailing slash too.
 */
export const getMyOfferDiscounts = (vendorId: Id) =>
  send('GET', `${getUrl('homeDashboard', 'getOfferDiscounts')}:vendorId`, {
    path: { vendorId },
    read: record({ data: list(offer) }),
  });

export const getBestDealsList = ({ memberType, uuid }: { memberType: string; uuid: string }) =>
  call('GET', 'homeDashboard', 'getbestDeals', {
    query: { membership: memberType },
    headers: referenceId(uuid),
    read: record({ data: list(bestDeal) }),
  });

/**
 * `data` is optional, so an answer without a banner is accepted and callers must allow for
 * undefined.
 */
export const getOfferBanner = ({ mobileNo, uuid }: { mobileNo?: string | null; uuid: string }) =>
  call('GET', 'homeDashboard', 'offerBannerDeals', {
    query: { mobileNo },
    headers: referenceId(uuid),
    read: record({ data: optional(offerBanner) }),
  });

/**
 * Posts a log entry, despite the "get" in its name, so repeating the call sends another one. Both
 * click flags are mandatory in the body, which means a caller states false explicitly for the one
 * that does not apply.
 */
export const getOfferBannerClick = (body: OfferBannerClick) =>
  call('POST', 'homeDashboard', 'offerBannerActivityLog', {
    body,
    read: record({ data: record({ consultNow: flag }) }),
  });
