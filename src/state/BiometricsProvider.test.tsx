import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { askBiometrics, biometricSensor } from '@/platform/biometrics';
import { keyValueStore } from '@/platform/keyValueStore';
import { BiometricsProvider, useBiometrics } from './BiometricsProvider';

jest.mock('@/platform/biometrics', () => ({ biometricSensor: jest.fn(), askBiometrics: jest.fn() }));
const sensor = jest.mocked(biometricSensor);

let biometrics: ReturnType<typeof useBiometrics>;
function Flags() {
  biometrics = useBiometrics();
  const { isBiometricsAvailable, isBiometricsEnabled, isBiometricsLoading, biometricsType } = biometrics;
  const flags = { available: isBiometricsAvailable, enabled: isBiometricsEnabled, loading: isBiometricsLoading };
  const raised = Object.entries(flags).filter(([, on]) => on);
  return <Text testID="flags">{[biometricsType, ...raised.map(([name]) => name)].join(' ')}</Text>;
}
const flags = () => screen.getByTestId('flags').props.children;

async function start(enrolled?: string) {
  if (enrolled) await keyValueStore.set('@Biometrics', enrolled);
  else await keyValueStore.remove('@Biometrics');
  render(
    <BiometricsProvider>
      <Flags />
    </BiometricsProvider>,
  );
  await act(async () => {});
}

test.each([
  ['biometrics and an enrolled user', async () => 'FaceID' as const, 'amina', 'FaceID available enabled'],
  ['biometrics but no enrolled user', async () => 'Fingerprint' as const, undefined, 'Fingerprint available'],
  ['no biometrics', async () => null, 'amina', ''],
  ['a failing availability check', () => Promise.reject(new Error('busy')), 'amina', ''],
])('reports the biometrics state with %s', async (_phone, answer, enrolled, expected) => {
  sensor.mockImplementation(answer);
  await start(enrolled);
  expect(flags()).toBe(expected);
});

test('credentials are readable until removed; the enrolled name alone keeps biometric login enabled', async () => {
  sensor.mockResolvedValue('Fingerprint');
  await start();
  expect(await act(() => biometrics.getCredentials())).toBeNull();
  await act(() => biometrics.enableBiometrics('amina'));
  await act(() => biometrics.saveCredentials('amina', 'Sunrise42'));
  expect(await act(() => biometrics.getCredentials())).toEqual({ username: 'amina', password: 'Sunrise42' });
  await act(() => biometrics.removeCredentials());
  expect([flags(), await act(() => biometrics.getCredentials())]).toEqual(['Fingerprint available enabled', null]);
  await act(() => biometrics.disableBiometrics());
  expect(flags()).toBe('Fingerprint available');
});

test('a biometric prompt error rejects and resets the loading state', async () => {
  sensor.mockResolvedValue('Fingerprint');
  await start();
  jest.mocked(askBiometrics).mockRejectedValue(new Error('Too many attempts'));
  await act(() => expect(biometrics.promptBiometrics()).rejects.toThrow('Too many attempts'));
  expect(flags()).toBe('Fingerprint available');
});
