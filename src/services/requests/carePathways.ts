/*
 * Fetches the care pathways, the dashboard cards and the details of the membership plans for one
 * user. Small readers for a card, a service or a plan are nested into larger ones that mirror the
 * response, and the exported types are derived from them. The user's `uuid` goes into the path,
 * where `call` escapes it.
 */
import { call } from './call';
import { flag, list, optional, positions, type Read, record, required, text } from './readers';

const card = record(
  {
    title: text,
    titleInBd: text,
    /** A key of `dashboardIcons`. */
    image: text,
    /** A gradient. */
    colorCode: list(text),
    newTag: flag,
    membershipTag: text,
    membershipTagInBd: optional(text),
    /** Names the feature behind the card; it is not a URL. */
    url: text,
  },
  ['title', 'titleInBd', 'url'],
);
export type CarePathwayCard = Read<typeof card>;

const cardList = list(card);
/**
 * The same kind of card is grouped by membership and by type of service. Either group may be
 * missing, so check for it before reading a list. The quoted keys must match the response exactly,
 * spaces included.
 */
const cards = record({
  membership: optional(record({ Basic: cardList, Standard: cardList, Premium: cardList })),
  typeOfService: optional(
    record({
      'Health Tools': cardList,
      'Doctor Services': cardList,
      'Health Mart': cardList,
      'Member Perks': cardList,
    }),
  ),
});
export type Cards = Read<typeof cards>;

const service = record({ name: text, nameInBd: text, url: optional(text) }, ['name', 'nameInBd']);
/** One with a `url` is a link; the URL itself is never opened. */
export type PathwayService = Read<typeof service>;

const described = { title: text, titleInBd: text, summary: text, summaryInBd: text, image: text };
/**
 * Both levels are optional: a pathway may come without tiers, and a tier without services.
 */
const pathway = record({
  ...described,
  tier: optional(list(record({ name: text, services: optional(list(service)) }))),
});
export type CarePathway = Read<typeof pathway>;

const carePathways = record({
  about: record({ ...described, pathways: positions(record({ name: text, nameInBd: text })) }),
  PreventionEarlyDiagnosis: optional(pathway),
  AccessToTreatments: optional(pathway),
  OngoingCare: optional(pathway),
  FinancialSupport: optional(pathway),
});
export type CarePathways = Read<typeof carePathways>;

const plan = record({
  /** Bare base64. */
  image: text,
  title: text,
  titleInBd: text,
  detailList: list(record({ subtitle: text, subtitleInBd: text, url: optional(text) }, ['subtitle', 'subtitleInBd'])),
});
const planDetails = record({
  title: text,
  titleInBd: text,
  planLimit: positions(record({ title: text, titleInBd: text, plans: optional(list(plan)) })),
});
export type MembershipPlanDetails = Read<typeof planDetails>;

/**
 * An answer without `carePathways` counts as a failure, whereas a single pathway inside it, such
 * as `OngoingCare`, may be absent.
 */
export const getCarePathWay = (uuid: string) =>
  call('GET', 'carePathWay', 'getCarePathWay', {
    path: { uuid },
    read: record({ carePathways: required(carePathways) }),
  });

/**
 * The groups are at the top level of the body here, not wrapped in a key as in the other two
 * answers.
 */
export const getVitalisCarePathways = (uuid: string) =>
  call('GET', 'careVitalisPathways', 'careVitalisPathways', { path: { uuid }, read: cards });

/** The Premium plan first, then the Standard one. */
export const getViewDetailsData = (uuid: string) =>
  call('GET', 'carePathWay', 'getViewDetails', {
    path: { uuid },
    read: record({ viewDetails: record({ membershipType: required(positions(planDetails)) }) }),
  });
