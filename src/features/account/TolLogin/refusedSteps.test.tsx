import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { open } from '@/state/navigation';
import { renderScreen } from '@/testing/renderScreen';
import BiometricOTP from './BiometricOTP';
import EnterPassword from './EnterPassword';
import VerifyAccount from './VerifyAccount';

jest.mock('@/state/navigation');
const mockFlow = jest.fn(async (_record: object, _context?: object) => {});
jest.mock('./LoginProvider', () => ({ useLogin: () => ({ loginPingFlow: mockFlow, biometricFlow: mockFlow }) }));

const mockPages = new Set<(error: object) => void>();
jest.mock('./usePingError', () => {
  const { useEffect, useEffectEvent } = jest.requireActual('react');
  return {
    usePingError(handle: (error: object) => void) {
      const hear = useEffectEvent(handle);
      useEffect(() => {
        mockPages.add(hear);
        return () => mockPages.delete(hear);
      }, []);
    },
  };
});
const refuse = (code: string, detail: string) =>
  act(() => mockPages.forEach((hear) => void hear({ code, details: [{ code: detail }] })));

const request = {
  id: 'f1',
  status: 'OTP_REQUIRED',
  devices: [{ id: 'd1', type: 'SMS', target: '+8801711000002', usable: true }],
  selectedDeviceRef: { id: 'd1' },
};
function show(Page: ComponentType<never>, params: object) {
  const Screen = Page as ComponentType<object>;
  renderScreen(<Screen {...{ route: { params } }} />);
}
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
async function typeCode() {
  fireEvent.changeText(screen.getByLabelText('Verification code'), '000000');
  await pass(300);
}

beforeEach(() => {
  jest.useFakeTimers();
  mockFlow.mockClear();
});
afterEach(() => jest.useRealTimers());

test('the fourth rejected password locks the screen', async () => {
  show(EnterPassword, { username: 'amina@example.test' });
  press('Submit');
  expect(screen.getByText('This field is required')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Password'), 'Moonrise43');
  for (let attempt = 1; attempt <= 4; attempt++) {
    expect(screen.queryByText(/^Account locked/)).toBeNull();
    press('Submit');
    refuse('VALIDATION_ERROR', 'CREDENTIAL_VALIDATION_FAILED');
    expect(screen.getByText('Login unsuccessful')).toBeTruthy();
  }
  expect(screen.getByText(/^Account locked/)).toBeTruthy();
  press('Submit');
  expect(mockFlow).toHaveBeenCalledTimes(4);
});

test('a biometric login counts wrong codes, but not rejected resends', async () => {
  show(BiometricOTP, { request });
  await pass(61_000);
  fireEvent.press(screen.getByText('Resend OTP'));
  refuse('REQUEST_FAILED', 'OTP_RESEND_LIMIT');
  for (let attempt = 1; attempt <= 4; attempt++) {
    expect(screen.queryByText(/^Account locked/)).toBeNull();
    await typeCode();
    refuse('VALIDATION_ERROR', 'INVALID_OTP');
  }
  expect(screen.getByText(/^Account locked/)).toBeTruthy();
  await typeCode();
  expect(mockFlow).toHaveBeenCalledTimes(5);
});

test('a new code can be requested after a minute, and too many wrong ones end the login', async () => {
  show(VerifyAccount, { request, source: 'otpPreference' });
  expect(screen.getByText(/ending in 0002$/)).toBeTruthy();
  await pass(60_000);
  expect(screen.getByText('Resend OTP in 0:00 mins')).toBeTruthy();
  await pass(1000);
  fireEvent.press(screen.getByText('Resend OTP'));
  expect(mockFlow).toHaveBeenLastCalledWith({ ...request, otpResend: true }, undefined);
  await pass(0);
  expect(screen.getByText('Resend OTP in 0:59 mins')).toBeTruthy();

  await typeCode();
  refuse('VALIDATION_ERROR', 'INVALID_OTP');
  expect(screen.getByText('Invalid verification code')).toBeTruthy();
  refuse('REQUEST_FAILED', 'OTP_ATTEMPTS_LIMIT');
  press('Log In');
  expect(open).toHaveBeenCalledWith('loginScreen');
});
