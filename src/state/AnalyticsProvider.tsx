/*
 * Gives screens, through a React context, the functions that report page views, clicks, states and
 * actions. `analyticsFor` builds them around the user's tier and a shared `Memory`: the setters
 * store a route there, and later clicks and actions take their page from it, so a screen sets its
 * route before it reports them. All reports pass through `measure`, which keeps a failure from
 * reaching the screen.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import { log } from '@/base/log';
import { getCurrentRouteName } from '@/base/routeState';
import { sendExperienceEvent, trackAction, trackState } from '@/platform/analytics';
import { useAuth } from './AuthProvider';
import {
  type Counters,
  contextData,
  linkClickEvent,
  linkClickPage,
  pageName,
  pageViewEvent,
  routeContextData,
  type Step,
} from './analyticsEvents';

/** Runs synchronously, before a click changes the screen. Errors are swallowed: analytics must never break a screen. */
const measure = async (work: () => Promise<unknown> | undefined) => {
  // `work` is called inside the `try`, so an error thrown while an event is being built is caught
  // just like a rejected promise.
  try {
    await work();
  } catch {
    log('An analytics event was lost.');
  }
};

/** Nothing renders it. It holds routes only: the tier in their names is always the current user's. */
type Memory = { clicksOn?: Step; tracked?: Step };

function analyticsFor(tier: string, memory: Memory) {
  const click = (name: string, ctaName: string, type: string, counters: Counters, extra: object) =>
    measure(() => {
      // Until a route has been set, a click falls back to the current route with an empty previous
      // one. `setxdmRoute` stores a new object instead of changing the old one, so a step read
      // here stays as it was.
      const step = memory.clicksOn ?? { route: getCurrentRouteName(), previousRoute: '' };
      return sendExperienceEvent(linkClickEvent(step, tier, { name, ctaName, type, counters, extra }));
    });

  return {
    pageView: (route: string, previousRoute: string) =>
      measure(() => {
        const event = pageViewEvent(route, previousRoute, tier);
        // A route for which `pageViewEvent` returns nothing is skipped, and the promise still
        // resolves.
        return event && sendExperienceEvent(event);
      }),
    /** Sets the page that later clicks name. */
    setxdmRoute(route: string, previousRoute: string) {
      memory.clicksOn = { route, previousRoute };
    },
    getxdmRoute: () => memory.clicksOn && linkClickPage(memory.clicksOn, tier),
    linkClick: (name = 'buttonName', ctaName = '', type = 'other', counters: Counters = {}, extra: object = {}) =>
      click(name, ctaName, type, counters, extra),
    errorLinkClick: (
      name = 'buttonName',
      ctaName = '',
      type = 'other',
      counters: Counters = {},
      errorMessage: string = '',
    ) => click(name, ctaName, type, counters, { errorMessage }),
    // Kept apart from the page of the clicks: `getRoute` and `trackAction` read this one, and
    // `setxdmRoute` doesn't touch it.
    setRoute(route: string, previousRoute: string) {
      memory.tracked = { route, previousRoute };
    },
    getRoute: () => routeContextData(memory.tracked, tier),
    // Uses the routes passed in and doesn't store them, so a later `trackAction` still needs
    // `setRoute`.
    trackState: (route: string, previousRoute: string) =>
      measure(() => trackState(pageName(route, tier), contextData({ route, previousRoute }, tier))),
    // `extra` is spread last and can replace the values above it.
    trackAction: (ctaDetail: unknown = '', actionName = '', extra: Record<string, unknown> = {}) =>
      measure(() =>
        trackAction(actionName, {
          ...contextData(memory.tracked, tier),
          'orvanta.event.buttonclick': 1,
          'orvanta.content.ctadetail': String(ctaDetail),
          ...extra,
        }),
      ),
  };
}

const nothing = async () => {};
/**
 * Without a provider the reports do nothing, so a component can still be rendered alone.
 */
const Context = createContext<ReturnType<typeof analyticsFor>>({
  pageView: nothing,
  setxdmRoute: () => {},
  getxdmRoute: () => undefined,
  linkClick: nothing,
  errorLinkClick: nothing,
  setRoute: () => {},
  getRoute: () => ({}),
  trackState: nothing,
  trackAction: nothing,
});

export const useAnalytics = () => useContext(Context);

export function AnalyticsProvider({ children }: { children: ReactNode }) {
  const { profile } = useAuth();
  // One object for the provider's whole life. Writing to it causes no render, and the routes
  // survive when a new tier leads to new functions.
  const [memory] = useState<Memory>(() => ({}));
  // "Gold" becomes "gold", and a missing profile or type becomes "basic".
  const tier = profile?.membershipType?.toLowerCase() ?? 'basic';
  return <Context value={analyticsFor(tier, memory)}>{children}</Context>;
}
