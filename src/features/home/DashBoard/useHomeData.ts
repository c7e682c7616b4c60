import type { AxiosResponse } from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { emit, listen } from '../../../base/events';
import { determineEffectiveMembershipType, type UserProfile } from '../../../base/profile';
import {
  type BestDealItem,
  type DashboardNotificationCard,
  type ExternalResource,
  getBestDealsList,
  getMyHealth,
  getMyOfferCategory,
  getNewOfferList,
  getNotifications,
  getOfferBanner,
  getResources,
  getVisitedIcons,
  type HealthInformationItem,
  type OfferBannerItem,
  type OfferCategory,
  type WhatsNewItem,
} from '../../../services/requests/homeDashboard';
import { getPolicyDetails, type PolicySummary } from '../../../services/requests/policies';
import { getProducts, type Product } from '../../../services/requests/products';
import { getMembers } from '../../../services/requests/profile';
import { useSetLoading } from '../../../state/LoaderProvider';
import { type Member, myself } from '../../../state/useFamilyMembers';
import { type WaterCardItem, waterCard } from '../../vitalis/MyHealth/waterCard';

type Sources = {
  icons: { isRamadanCardShow?: boolean; dailyAssessmentCompleted?: boolean };
  cards: DashboardNotificationCard[];
  policies: PolicySummary[];
  members: Member[];
  health: HealthInformationItem[];
  water: WaterCardItem | null;
  banner: OfferBannerItem | null;
  deals: BestDealItem[];
  categories: OfferCategory[];
  products: Product[];
  news: WhatsNewItem[];
  resources: ExternalResource[];
};
type Source = keyof Sources;

const nothing: Sources = {
  icons: {},
  cards: [],
  policies: [],
  members: [],
  health: [],
  water: null,
  banner: null,
  deals: [],
  categories: [],
  products: [],
  news: [],
  resources: [],
};

/** Server lists may hold nulls. */
const listed = <Item>(items: Item[] | null | undefined) => (items ?? []).filter((item) => item != null);

/**
 * What the home tab shows. Each source has an entry as soon as its own answer is there, or has failed, and keeps it
 * while it is asked again.
 */
export function useHomeData(profile: UserProfile | null | undefined) {
  const setLoading = useSetLoading();
  const [data, setData] = useState<Partial<Sources>>({});
  const asked = useRef<Partial<Record<Source, number>>>({});
  const coming = useRef(new Set<Source>());

  async function read<Name extends Source, Body>(
    name: Name,
    answer: Promise<Pick<AxiosResponse<Body>, 'status' | 'data'>>,
    take: (body: Body) => Sources[Name],
  ) {
    const question = (asked.current[name] ?? 0) + 1;
    asked.current[name] = question;
    const put = (change: Partial<Sources>) =>
      asked.current[name] === question && setData((held) => ({ [name]: nothing[name], ...held, ...change }));
    try {
      const { status, data: body } = await answer;
      if (status === 200) put({ [name]: take(body) });
    } catch {
      console.log(`The home tab could not read its ${name}.`);
      put({});
    }
  }

  /** For what everybody sees: the profile, which comes a moment after the start, does not let it be fetched twice. */
  function readOnce<Name extends Source, Body>(
    name: Name,
    ask: () => Promise<AxiosResponse<Body>>,
    take: (body: Body) => Sources[Name],
  ) {
    if (coming.current.has(name)) return;
    coming.current.add(name);
    read(name, ask(), take).finally(() => coming.current.delete(name));
  }

  const readIcons = (uuid: string) => read('icons', getVisitedIcons(uuid), (body) => body.data ?? {});
  const takeCards = (body: { notifications?: DashboardNotificationCard[] }) => listed(body.notifications);
  const takeHealth = (body: { healthInformation?: HealthInformationItem[] }) => listed(body.healthInformation);
  const readWater = () =>
    read(
      'water',
      waterCard().then((card) => ({ status: 200, data: card })),
      (card) => card,
    );

  const reload = useEffectEvent(() => {
    const tier = determineEffectiveMembershipType(profile);
    const uuid = profile?.uuid;
    if (uuid) {
      readIcons(uuid);
      read('cards', getNotifications(uuid), takeCards);
      read('policies', getPolicyDetails(uuid), (body) => listed(body.data));
      read('members', getMembers(uuid), (family) => [myself(profile), ...listed(family)]);
      read('health', getMyHealth(uuid), takeHealth);
      readWater();
      if (tier) {
        const mobileNo = profile.primaryContactNumber;
        read('banner', getOfferBanner({ mobileNo, uuid }), (body) => body.data ?? null);
        read('deals', getBestDealsList({ memberType: tier, uuid }), (body) => listed(body.data));
      }
    }
    readOnce('categories', getMyOfferCategory, (body) => listed(body.data));
    readOnce(
      'products',
      () => getProducts(),
      (body) => listed(body.data),
    );
    readOnce('news', getNewOfferList, (body) => listed(body.newOffers));
    readOnce('resources', getResources, (body) => listed(body.externalResources));
  });

  /** After a change elsewhere an old list would be wrong: whatever is no new one empties it. */
  async function renewed<Body extends object>(answer: Promise<AxiosResponse<Body>>) {
    const data = await answer.then(
      (given) => given.data,
      () => ({}) as Body,
    );
    setLoading(false);
    return { status: 200, data };
  }
  const refreshHealth = useEffectEvent(() => {
    if (!profile?.uuid) return;
    read('health', renewed(getMyHealth(profile.uuid)), takeHealth);
    readWater();
  });
  const refreshCards = useEffectEvent(() => {
    if (profile?.uuid) read('cards', renewed(getNotifications(profile.uuid)), takeCards);
  });
  const refreshIcons = useEffectEvent(() => {
    if (profile?.uuid) readIcons(profile.uuid);
  });

  useEffect(() => {
    const subscriptions = [
      listen('refreshMyHealthList', () => refreshHealth()),
      listen('refreshWaterReminder', () => refreshHealth()),
      listen('refreshNotificationList', () => refreshCards()),
      listen('refreshDailyAssessmentIcons', () => refreshIcons()),
    ];
    return () => subscriptions.forEach((end) => void end());
  }, []);

  // A new profile, also a changed copy, loads everything anew.
  useEffect(() => reload(), [profile]);

  const [isPulled, setPulled] = useState(false);
  const renew = useEffectEvent(() => {
    setPulled(false);
    setLoading(false);
    reload();
    if (!profile) emit('refreshProfile'); // the start could not load it
  });
  useEffect(() => {
    if (!isPulled) return;
    const timer = setTimeout(() => renew(), 2000);
    return () => clearTimeout(timer);
  }, [isPulled]);

  return { data, onPull: () => setPulled(true) };
}
