import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { openPdf, savePdf } from '@/platform/pdfFiles';
import { secureStore } from '@/platform/secureStore';
import { liveSandbox } from '@/testing/liveSandbox';
import { renderScreen } from '@/testing/renderScreen';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { signedInStore } from '../../../../sandbox/sessions';

jest.mock('@/platform/pdfFiles', () => ({ savePdf: jest.fn(), openPdf: jest.fn() }));
jest.mock('@/platform/PdfPages', () => ({}));
jest.mock('@/platform/WebView', () => ({}));

const policyNumber = '10000001';
let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let pages: Record<'overview' | 'payments' | 'transactions' | 'coverage', ReactElement>;

beforeAll(async () => {
  sandbox = await liveSandbox();
  const { Overview } = await import('./Overview');
  const { PaymentInfo } = await import('./PaymentInfo');
  const { TranscationHistory } = await import('./TranscationHistory');
  const { default: CoverageDetails } = await import('./CoverageDetails');
  pages = {
    overview: <Overview policyNumber={policyNumber} />,
    payments: <PaymentInfo policyNumber={policyNumber} />,
    transactions: <TranscationHistory policyNumber={policyNumber} />,
    coverage: <CoverageDetails route={{ params: { policyNumber } }} />,
  };
});
beforeEach(async () => {
  await sandbox.reset();
  await secureStore.set('@Token', signedInStore('rahim.khan@example.test')['secure:@Token']);
  await secureStore.set('@Issuer', 'PING');
  jest.mocked(savePdf).mockReset().mockResolvedValue('file:///saved.pdf');
  jest.mocked(openPdf).mockReset().mockResolvedValue(undefined);
});
afterAll(() => sandbox.close());

const all = { method: 'GET', path: '/policy-service/*' };

test.each([
  ['overview', 'nullLeaves', /^Plan Name/],
  ['payments', 'nullLeaves', /Net Surrender Amount/],
  ['transactions', 'nullLeaves', '–'],
  ['coverage', 'nullLeaves', '–'],
  ['coverage', 'nullLists', 'Life Coverage'],
] as const)('%s with %s renders without NaN, null or undefined', async (page, spoil, shown) => {
  await sandbox.stubResponse({ ...all, spoil, keep: ['status'] });
  renderScreen(pages[page]);
  await screen.findAllByText(shown);
  expect(screen.queryByText(/NaN|null|undefined|Invalid Date/)).toBeNull();
});

test('an amount is read from its start', async () => {
  const body = { status: true, data: { premiumAmount: '12500.50 BDT' } };
  await sandbox.stubResponse({ ...all, path: '*/policy-info/*', body });
  renderScreen(pages.payments);
  await screen.findByText('BDT 12,500.50');
});

test('an empty response is a failure, not zeros and "EFT not enrolled"', async () => {
  await sandbox.stubResponse({ ...all, spoil: 'empty' });
  renderScreen(pages.payments);
  await screen.findByText('Try again');
  await waitFor(() => expect(screen.UNSAFE_queryAllByProps({ 'aria-busy': true })).toHaveLength(0));
  expect((await sandbox.sent()).map(({ status }) => status)).toEqual([200, 200, 200, 200]);
  expect(screen.queryByText(/BDT 0|EFT not enrolled/)).toBeNull();
});

describe('a downloaded document', () => {
  const report = { data: { status: true, data: btoa('%PDF-1.4') } };
  const hook = async () => renderHook((await import('@/features/shared/Documents/useDocument')).useDocument);

  test('that arrives after its page was left is saved but not opened', async () => {
    const { result, unmount } = await hook();
    await result.current(async () => {
      unmount();
      return report;
    }, 'Receipt');
    await act(async () => {});
    expect(savePdf).toHaveBeenCalledWith('Receipt.pdf', { base64: report.data.data }, undefined);
    expect(openPdf).not.toHaveBeenCalled();
  });

  test('that cannot be written shows a toast', async () => {
    const toast = jest.spyOn(OrvantaToast, 'show').mockImplementation(() => {});
    jest.mocked(savePdf).mockRejectedValue(new Error('The disk is full'));
    await (await hook()).result.current(async () => report, 'Receipt');
    await waitFor(() =>
      expect(toast).toHaveBeenCalledWith({ type: 'error', text1: expect.stringMatching(/could not be downloaded/) }),
    );
  });
});
