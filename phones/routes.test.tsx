// Renders every route in the whole app, against the sandbox. `ROUTES=Profile,BmiDetail` picks some.

import { format } from 'node:util';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { secondEditionRoutes } from '@/features/account/PreLogin/routes';
import { secondMarketRoutes } from '@/features/engagement/Support/routes';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import type { KeyValueKey, SecureKey } from '@/platform/storageKeys';
import { isRegistered, navigation, openByName, resetTo, TABS } from '@/state/navigation';
import { liveSandbox } from '@/testing/liveSandbox';
import { signedInStore } from '../sandbox/sessions';
import { BOTTOM_INSET, type Element, faultsIn, hostsIn, insetFaultsIn } from './layoutFaults';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-pdf-renderer', () => ({ __esModule: true, default: 'PdfRenderer' }));
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: jest.fn() },
}));

const metrics = {
  frame: { x: 0, y: 0, width: 750, height: 1334 },
  insets: { top: 47, right: 0, bottom: BOTTOM_INSET, left: 0 },
};

type Visit = { name: string; params?: object; isSecondEdition?: boolean };

const myself = { relationship: 'Myself' };
const policy = { policyNumber: '10000001' };

/** These show little, or another page, without parameters. */
const WITH_PARAMS: Record<string, object> = {
  AddPolicyFinalScreen: { isSuccess: true, ...policy },
  AnnualStatement: policy,
  BmiDetail: { item: myself },
  BmiResults: { bmi: '22.50', item: myself },
  CalorieJourney: { selectedProfile: myself },
  CardiacJourney: { selectedProfile: myself },
  CoverageDetails: policy,
  DoctorChat: { title: 'chat', ...myself },
  DoctorVideoCall: { title: 'video', ...myself },
  DocumentTracker: policy,
  FamilyMemeberAssessment: { myself: true },
  NotificationDetails: { notificationId: 'n1' },
  OnlineSubmissionPortal: policy,
  OthersCertificate: policy,
  PolicyDashboard: policy,
  ProductDetails: { productId: 1 },
  ServiceTrackerSummery: policy,
  SymptomsDays: { title: 'chat', symptoms: ['1'] },
  VendorCard: { vendorId: 11 },
  VendorList: { categoryId: 1 },
};

/** Built to end above the tab bar. The home tab is also a route by itself, which only a swipe can leave. */
const HOME_TABS = ['dashboard', 'HomeDashBoard'];

/** Warnings caused by Jest: timers and responses arrive outside `act`, and images are objects here but numbers on a phone. */
const ONLY_UNDER_JEST = /not wrapped in act|not configured to support act|same key, `\[object Object\]`/;

function watchRequests() {
  const open = new Set<unknown>();
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    open.add(request);
    try {
      const response = await fetch(...request);
      await response.clone().arrayBuffer();
      return response;
    } finally {
      open.delete(request);
    }
  });
  return open;
}

function watchBackListeners() {
  const listeners = new Set<unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  return listeners;
}

/** Waits until no request has been open for several turns of the event loop: one response often leads to the next request. */
async function settled(openRequests: Set<unknown>) {
  for (let quietTurns = 0; quietTurns < 4; quietTurns = openRequests.size ? 0 : quietTurns + 1)
    await act(() => new Promise<void>((resolve) => setTimeout(resolve, 1)));
}

/** The covered pages stay mounted. */
function pageInFront(): Element {
  const { key } = navigation.getRootState()?.routes.at(-1) ?? {};
  return screen.UNSAFE_root.findAll((node: Element) => node.props.screenId === key, { deep: false })[0];
}

/** Keeps the home tabs mounted where it can: they are slow to render. */
function returnHome() {
  const state = navigation.getRootState();
  const [first] = state?.routes ?? [];
  if (state && first?.name === 'dashboard') navigation.resetRoot({ ...state, index: 0, routes: [first] });
  else resetTo('dashboard');
}

async function signIn(login: string) {
  for (const [key, value] of Object.entries(signedInStore(login)))
    await (key.startsWith('secure:')
      ? secureStore.set(key.replace('secure:', '') as SecureKey, value)
      : keyValueStore.set(key as KeyValueKey, value));
}

test('every route renders without a crash, a warning or a layout fault', async () => {
  const sandbox = await liveSandbox();
  const { App }: typeof import('@/app/App') = require('@/app/App');
  const { ErrorBoundary }: typeof import('@/ui/feedback/ErrorBoundary') = require('@/ui/feedback/ErrorBoundary');
  const openRequests = watchRequests();
  const backListeners = watchBackListeners();

  let route = 'start';
  const faults = new Set<string>();
  const note = (fault: string) => faults.add(`${route}: ${fault.split('\n').slice(0, 3).join(' ')}`);
  for (const level of ['warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation((...parts) => {
      if (!ONLY_UNDER_JEST.test(format(...parts))) note(format(...parts));
    });

  try {
    await signIn('rahim.khan@example.test');
    render(
      <SafeAreaProvider initialMetrics={metrics}>
        <App />
      </SafeAreaProvider>,
    );
    await waitFor(() => expect(navigation.isReady() && navigation.getCurrentRoute()?.name).toBe('Home'), {
      timeout: 600_000,
    });
    await settled(openRequests);

    expect(String(App)).toContain('react.memo_cache_sentinel'); // the React Compiler has run
    expect(fetch).toHaveBeenCalled(); // `settled` sees the app's requests

    const picked = process.env.ROUTES?.split(',');
    const visits: Visit[] = [
      ...[...TABS, ...(navigation.getRootState()?.routeNames ?? [])].map((name) => ({ name })),
      ...Object.entries(WITH_PARAMS).map(([name, params]) => ({ name, params })),
      ...Object.keys({ ...secondEditionRoutes, ...secondMarketRoutes }).map((name) => ({
        name,
        isSecondEdition: true,
      })),
    ];
    async function open(name: string, params?: object) {
      if (!isRegistered(name) && !TABS.some((tab) => tab === name)) note('is not registered');
      await act(async () => openByName(name, params));
      await settled(openRequests);
    }
    for (const { name, params, isSecondEdition } of visits.filter(({ name }) => picked?.includes(name) ?? true)) {
      route = `${name}${params ? ' with parameters' : ''}${isSecondEdition ? ' of the second edition' : ''}`;
      const earlierListeners = new Set(backListeners);
      if (isSecondEdition) await open('Gallery', { page: 'secondMarket' });
      await open(name, params);

      const page = pageInFront();
      const isHomeTab = HOME_TABS.includes(navigation.getRootState()?.routes.at(-1)?.name ?? '');
      const check = () => {
        faultsIn(page).forEach(note);
        if (!isHomeTab) insetFaultsIn(page).forEach(note);
        if (page.findAllByType(ErrorBoundary).some(({ instance }: Element) => instance.state.hasFailed))
          note('crashes');
      };
      check();
      for (const tab of isHomeTab ? [] : hostsIn(page).filter(({ props }) => props.role === 'tab')) {
        fireEvent.press(tab);
        await settled(openRequests);
        check();
      }

      // A sheet also handles the back button, but it covers the edge where a back swipe begins.
      const hasSheet = hostsIn(page).some(({ type }) => type === 'RNSFullWindowOverlay');
      const takesBackKey = [...backListeners].some((listener) => !earlierListeners.has(listener));
      if (Platform.OS === 'ios' && takesBackKey && !hasSheet && !isHomeTab && page.props.gestureEnabled !== false)
        note('takes the hardware back button, but can be swiped away');

      await act(async () => returnHome());
      await settled(openRequests);
    }
  } finally {
    screen.unmount();
    sandbox.close();
  }
  expect([...faults]).toEqual([]);
});
