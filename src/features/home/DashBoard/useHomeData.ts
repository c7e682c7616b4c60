import type { AxiosResponse } from 'axios';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { listen } from '@/base/events';
import { determineEffectiveMembershipType, type UserProfile } from '@/base/profile';
import { watchUser } from '@/base/userChange';
import { type WaterCardItem, waterCard } from '@/features/vitalis/MyHealth/waterCard';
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
} from '@/services/requests/homeDashboard';
import type { PolicySummary } from '@/services/requests/policies';
import { getProducts, type Product } from '@/services/requests/products';
import { getMembers } from '@/services/requests/profile';
import { type Member, myself } from '@/state/hooks/useFamilyMembers';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useSetLoading } from '@/state/LoaderProvider';
import { reloadProfile } from '@/state/profileLoad';
import { signedInUuid } from '@/state/session';
import { takePolicies } from './earlyPolicies';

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

type Response<Body> = Pick<AxiosResponse<Body>, 'status' | 'data'>;

/** After a change elsewhere the old list is stale, so a failed reload clears it. */
const emptied = { cards: { notifications: [] }, health: { healthInformation: [] } };

/**
 * The home tab's data. Each source gets an entry as soon as its own request succeeds or fails, and keeps it
 * while it is requested again.
 */
export function useHomeData(profile: UserProfile | undefined) {
  const setLoading = useSetLoading();
  const isStillOpen = useIsStillOpen();
  const [data, setData] = useState<Partial<Sources>>({});
  const turns = useRef<Partial<Record<Source, number>>>({});
  /** The sources that are loaded or in flight. */
  const requested = useRef(new Set<Source>());
  const hadProfile = useRef(false);

  async function read<Name extends Source, Body>(
    name: Name,
    request: Promise<Response<Body>>,
    take: (body: Body) => Sources[Name],
  ) {
    const turn = (turns.current[name] ?? 0) + 1;
    turns.current[name] = turn;
    requested.current.add(name);
    const response = await request.catch(() => undefined);
    if (turns.current[name] !== turn) return;
    const loaded = response?.status === 200 ? { [name]: take(response.data) } : undefined;
    if (!loaded) requested.current.delete(name);
    setData((held) => ({ [name]: nothing[name], ...held, ...loaded }));
  }

  const readIcons = (uuid: string) => read('icons', getVisitedIcons(uuid), (body) => body.data);
  const takeCards = (body: { notifications: DashboardNotificationCard[] }) => body.notifications;
  const takeHealth = (body: { healthInformation: HealthInformationItem[] }) => body.healthInformation;
  const readWater = () =>
    read(
      'water',
      waterCard().then((card) => ({ status: 200, data: card })),
      (card) => card,
    );

  /** Requests every available source that has not been requested. The policies come first: most users open the app for them. */
  const load = useEffectEvent((uuid: string | undefined) => {
    const lacks = (name: Source) => !requested.current.has(name);
    if (uuid && lacks('policies')) read('policies', takePolicies(uuid), (body) => body.data);
    if (uuid && profile?.uuid) {
      readIcons(uuid);
      read('cards', getNotifications(uuid), takeCards);
      read('members', getMembers(uuid), (family) => [myself(profile), ...family]);
      read('health', getMyHealth(uuid), takeHealth);
      readWater();
      const tier = determineEffectiveMembershipType(profile);
      if (tier) {
        const mobileNo = profile.primaryContactNumber;
        read('banner', getOfferBanner({ mobileNo, uuid }), (body) => body.data ?? null);
        read('deals', getBestDealsList({ memberType: tier, uuid }), (body) => body.data);
      }
    }
    if (lacks('categories')) read('categories', getMyOfferCategory(), (body) => body.data);
    if (lacks('products')) read('products', getProducts(), (body) => body.data ?? []);
    if (lacks('news')) read('news', getNewOfferList(), (body) => body.newOffers);
    if (lacks('resources')) read('resources', getResources(), (body) => body.externalResources);
  });

  /** The token identifies the user before the profile has loaded. */
  const loadAhead = useEffectEvent(async () => {
    const isSameUser = watchUser();
    const uuid = await signedInUuid().catch(() => undefined);
    if (isSameUser() && isStillOpen() && !hadProfile.current) load(uuid);
  });

  async function renewed<Body>(request: Promise<Response<Body>>, empty: NoInfer<Body>) {
    const response = await request.catch(() => undefined);
    setLoading(false);
    return { status: 200, data: response?.data ?? empty };
  }
  const refreshHealth = useEffectEvent(() => {
    if (!profile?.uuid) return;
    read('health', renewed(getMyHealth(profile.uuid), emptied.health), takeHealth);
    readWater();
  });
  const refreshCards = useEffectEvent(() => {
    if (profile?.uuid) read('cards', renewed(getNotifications(profile.uuid), emptied.cards), takeCards);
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

  // A layout effect, so that the policies are requested before what the sections request themselves.
  useLayoutEffect(() => {
    if (!profile) {
      if (!hadProfile.current) void loadAhead(); // otherwise the user has logged out
      return;
    }
    // The first profile adds the sources that need it; each later one, even a changed copy, reloads everything.
    if (hadProfile.current) requested.current.clear();
    hadProfile.current = true;
    load(profile.uuid);
  }, [profile]);

  const [isPulled, setPulled] = useState(false);
  const renew = useEffectEvent(() => {
    setPulled(false);
    setLoading(false);
    requested.current.clear();
    if (profile) return load(profile.uuid);
    if (hadProfile.current) return;
    void loadAhead();
    reloadProfile(); // it failed to load at startup
  });
  useEffect(() => {
    if (!isPulled) return;
    const timer = setTimeout(() => renew(), 2000);
    return () => clearTimeout(timer);
  }, [isPulled]);

  return { data, onPull: () => setPulled(true) };
}
