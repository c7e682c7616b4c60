import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { FlatList } from 'react-native';
import type { WebViewProps } from '@/platform/webViewTypes';
import { axiosPrivate } from '@/services/httpClient';
import type { NotificationCenterItem } from '@/services/requests/notifications';
import { useAuth } from '@/state/AuthProvider';
import { open } from '@/state/navigation';
import { serverCache } from '@/state/serverCache';
import { renderScreen } from '@/testing/renderScreen';
import { NotificationPages } from './components/NotificationPages';
import NotificationDetails from './NotificationDetails';
import { dayOf, firstLine, newestFirst } from './notificationTexts';

jest.mock('@/state/navigation', () => ({ open: jest.fn() }));
let mockPage: WebViewProps | undefined;
jest.mock('@/platform/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
const mockOpened: string[] = [];
jest.mock('@/platform/app', () => ({ openAddress: async (address: string) => mockOpened.push(address) }));

const site = 'http://localhost:4400/orvanta';
const uuid = 'U1';

function SignedIn({ children }: { children: React.ReactNode }) {
  const { profile, setProfile } = useAuth();
  useEffect(() => setProfile({ uuid }), []);
  return profile && children;
}
const answer = (data: unknown) => ({ data: { data } });
const notice = (id: string, rest: object = {}) => ({ uuid: id, title: `Notice ${id}`, ...rest });

// Mocks at the HTTP level, so that the responses go through their readers.
const [servePage, serveOne, serveMarkRead] = [jest.fn(), jest.fn(), jest.fn()];
jest.spyOn(axiosPrivate, 'request').mockImplementation(async ({ method, url = '' }) => {
  const { pathname, searchParams } = new URL(url);
  const [, id] = /center\/([^/]+)/.exec(pathname) ?? [];
  if (method === 'PUT') return serveMarkRead(id, searchParams.get('profile-uuid'));
  return id ? serveOne(id) : servePage(Number(searchParams.get('page')));
});

beforeEach(() => {
  serverCache.clear();
  serverCache.setDefaultOptions({ queries: { retry: false, gcTime: Infinity } });
  jest.clearAllMocks();
  serveMarkRead.mockResolvedValue(answer({}));
  mockPage = undefined;
  mockOpened.length = 0;
});

test('notifications are sorted newest first, and one that is on two pages shows once', () => {
  const at = (id: string, effectiveDateTime = '') => notice(id, { effectiveDateTime }) as NotificationCenterItem;
  const pages = [
    { items: [at('a', '2026-03-01T10:00:00Z'), at('b')] },
    { items: [at('c', '2026-03-02T10:00:00Z'), at('a', '2026-03-01T10:00:00Z')] },
  ];
  expect(newestFirst(pages).map((item) => item.uuid)).toEqual(['c', 'a', 'b']);
  expect([dayOf(at('a', '2024-03-05T08:00:00Z')), dayOf(at('b'))]).toEqual(['5 Mar 2024', '']);
});

test.each([
  ['One\\nTwo\nThree', 'One'],
  ['One\nTwo\\nThree', 'One'],
  ['\nTwo', ''],
])('a row shows the body %j as %j', (body, line) => {
  expect(firstLine(body)).toBe(line);
});

describe('a notification list', () => {
  const show = () =>
    renderScreen(
      <SignedIn>
        <NotificationPages category="CAT_OTHERS" />
      </SignedIn>,
    );
  const reachEnd = () => act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  const asked = () => servePage.mock.calls.map(([page]) => page);

  test('requests each next page once, and stops after the last', async () => {
    servePage.mockImplementation(async (page) =>
      answer({ items: [notice(`${page}`)], pagination: { page, isLastPage: page === 2 } }),
    );
    show();
    await screen.findByText('Notice 1');
    const more = screen.UNSAFE_getByType(FlatList).props.onEndReached;
    await act(async () => {
      for (let time = 0; time < 3; time++) more();
    });
    await screen.findByText('Notice 2');
    await reachEnd();
    expect(asked()).toEqual([1, 2]);
  });

  test('can be retried after a failure, as a whole or from the failed page', async () => {
    servePage.mockRejectedValueOnce(new Error('offline'));
    show();
    await screen.findByText('This could not be loaded');
    expect(screen.queryByText('No notifications')).toBeNull();
    servePage.mockResolvedValueOnce(answer({ items: [notice('1')], pagination: { page: 1 } }));
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    await screen.findByText('Notice 1');

    servePage.mockRejectedValueOnce(new Error('offline'));
    await reachEnd();
    servePage.mockResolvedValueOnce(answer({ items: [notice('2')] }));
    fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
    await screen.findByText('Notice 2');
    expect(screen.getByText('Notice 1')).toBeTruthy();
    expect(asked()).toEqual([1, 1, 2, 2]);
  });

  test.each([
    ['no items', { items: null, pagination: { page: 1, isLastPage: false } }, 'No notifications'],
    ['no pagination', { items: [null, notice('1', { body: null, metaData: null })] }, 'Notice 1'],
    ['entries without an id', { items: [{ title: 'No id' }, { title: 'Nor this' }] }, 'No id'],
    ['no content', null, 'This could not be loaded'],
  ])('survives a page with %s', async (_name, page, shown) => {
    servePage.mockResolvedValue(answer(page));
    show();
    expect(await screen.findByText(shown)).toBeTruthy();
  });

  test('opens the details, or the annual statement screen for a statement', async () => {
    const title = 'Annual Statement is available now';
    const items = [
      notice('1', { title, metaData: { policyNumber: '7' } }),
      notice('2', { metaData: { policyNumber: '7' } }),
    ];
    servePage.mockResolvedValue(answer({ items }));
    show();
    fireEvent.press(await screen.findByRole('button', { name: title }));
    fireEvent.press(screen.getByRole('button', { name: 'Notice 2' }));
    expect(jest.mocked(open).mock.calls).toEqual([
      ['AnnualStatement', { policyNumber: '7', PrevRout: 'Notifications' }],
      ['NotificationDetails', { notificationId: '2' }],
    ]);
  });
});

describe('the notification details screen', () => {
  async function show(item: object, notificationId?: string) {
    serveOne.mockResolvedValue(answer(notice('n', item)));
    const route = { key: '', name: '', params: notificationId ? { notificationId } : undefined };
    renderScreen(
      <SignedIn>
        <NotificationDetails route={route as never} />
      </SignedIn>,
    );
    await screen.findByText('Message');
    await act(async () => {});
  }

  test.each<[string, object, (string | RegExp)[], string[]]>([
    [
      'an upgrade without a policy',
      { notificationType: 'TYPE_MEMBERSHIP_UPGRADE_SUCCESSFUL' },
      ['Notice n'],
      ['Policy Details'],
    ],
    [
      'an upgrade by a new policy',
      { notificationType: 'TYPE_NON_POLICY_MEMBERSHIP_UPGRADE_SUCCESSFUL' },
      ['Policy Details'],
      [],
    ],
    [
      'an incomplete lead',
      { notificationType: 'TYPE_LEAD_GEN_INCOMPLETE_31DAYS' },
      ['Premium Membership', 'Submit interest'],
      ['Policy Details'],
    ],
    ['a birthday offer', { notificationType: 'TYPE_GENERAL_OFFER', title: 'Birthday!!' }, ['Visit My Offer'], []],
    [
      'an offer without a page',
      { notificationType: 'TYPE_GENERAL_OFFER', title: 'Birthday!' },
      ['Birthday!'],
      ['Visit My Offer'],
    ],
    [
      'an unknown notification type',
      { notificationType: 'TYPE_NEW' },
      [/^No content available right now/],
      ['Notice n'],
    ],
  ])('shows the right content: %s', async (_name, item, shown, hidden) => {
    await show(item, 'n');
    for (const text of shown) expect(await screen.findByText(text)).toBeTruthy();
    for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
  });

  test('shows web pages of known sites only', async () => {
    const notificationType = 'TYPE_EVENT_BASED_PUSH_NOTIFICATION';
    await show({ notificationType, metaData: { redirectUrl: `${site}/a` } }, 'n');
    await waitFor(() => expect(mockPage?.address).toBe(`${site}/a`));
    expect(
      ['http://localhost:4400/b', 'https://evil.test', 'tel:12345'].map((next) => mockPage?.mayLoad(next)),
    ).toEqual([true, false, false]);
    expect(mockOpened).toEqual(['tel:12345']);
  });

  test.each([
    ['TYPE_GENERAL_OFFER', []],
    ['TYPE_USER_SPECIFIC', ['https://hospital.test']],
  ])('for %s from an unknown site shows the texts and opens %j', async (notificationType, opened) => {
    await show({ notificationType, metaData: { redirectUrl: 'https://hospital.test' } }, 'n');
    expect(await screen.findByText('Notice n')).toBeTruthy();
    expect([mockPage, mockOpened]).toEqual([undefined, opened]);
  });

  test('marks an unread notification as read and reloads the lists', async () => {
    const reload = jest.spyOn(serverCache, 'invalidateQueries');
    await show({ readStatus: false, category: 'CAT_VITALIS' }, 'n');
    await waitFor(() => expect(reload).toHaveBeenCalledWith({ queryKey: ['CAT_VITALIS'] }));
    expect(serveMarkRead.mock.calls[0]).toEqual(['n', uuid]);
    screen.unmount();
    serveMarkRead.mockClear();
    serverCache.setQueryData(['single-notification', 'n'], notice('n', { readStatus: true }));
    await show({ readStatus: true }, 'n');
    expect(serveMarkRead).not.toHaveBeenCalled();
  });

  test('sends no request without a notification id', async () => {
    await show({});
    expect(await screen.findByText(/^No content available right now/)).toBeTruthy();
    expect([serveOne.mock.calls, serveMarkRead.mock.calls]).toEqual([[], []]);
  });
});
