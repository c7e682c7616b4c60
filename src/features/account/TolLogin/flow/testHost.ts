import type { LoginHost } from './host';
import type { PingError } from './pingFlow';

const nothing = () => {};

/** The app around the flows, in tests. `seen` is what its pages and its loader show. */
export function testHost() {
  const seen = { isLoading: false, refusals: [] as PingError[] };
  return {
    seen,
    memory: {},
    single: { cookie: '', idwUUID: '', codeChallenge: '' },
    FLOWID: '',
    clientId: 'kestrel',
    profile: { uuid: '7a2d3b20-7b3e-11ee-8c99-0242ac120002', email: 'amina@example.test' },
    policyHolderType: '',
    isBiometricsEnabled: false as boolean,
    getBiometricsCredentials: async (): Promise<string | null> => null,
    getCredentials: async () => null,
    saveCredentials: jest.fn(async () => {}),
    removeCredentials: jest.fn(async () => {}),
    disableBiometrics: jest.fn(async () => {}),
    translate: ((_namespace: string, key: string) => key) as LoginHost['translate'],
    isInFront: (): boolean => true,
    setLoading(on: boolean) {
      seen.isLoading = on;
    },
    publishError: (refusal: string) => void seen.refusals.push(JSON.parse(refusal)),
    setProfile: jest.fn(),
    setIsLoggedIn: jest.fn(),
    setPingEmail: jest.fn(),
    setIsError: nothing,
    setFLOWID: jest.fn(),
    setMobileNumber: nothing,
    setTokens: nothing,
  } satisfies LoginHost & { seen: object };
}
