import { createContext, type ReactNode, type SetStateAction, useContext, useEffect, useRef, useState } from 'react';
import { logs } from '@/base/log';
import { type UserProfile, withVisit } from '@/base/profile';
import { announceUserChange, watchUser } from '@/base/userChange';
import { whileBusy } from '@/base/whileBusy';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import type { Echoed } from '@/services/requests/olderAccount';
import { dictionary, nullable, optional, record, required, text, textOrNumber } from '@/services/requests/readers';
import { sessionQueue } from '@/services/sessionQueue';
import { useUserState } from './hooks/useUserState';

/** The older login's user record; only the second-edition screens read it. */
type Profile = UserProfile | null | undefined;

type AuthContextValue = ReturnType<typeof useAuthState>;

const Context = createContext<AuthContextValue | null>(null);

export function useAuth() {
  const value = useContext(Context);
  if (!value) throw new Error('useAuth must be used within an AuthProvider');
  return value;
}

export function AuthProvider({ children }: { children: ReactNode }) {
  return <Context value={useAuthState()}>{children}</Context>;
}

const requests = () => import('@/services/requests/olderAccount');

const transaction = record({ data: record({ transactionId: required(textOrNumber) }) });
const olderTokens = record({ data: record({ Token: required(text), refresh_token: text }) });
const olderUser = record({
  name: nullable(text),
  userName: nullable(text),
  email: nullable(text),
  status: optional(text),
  healthSubscriptionLevel: nullable(text),
  userAddress: nullable(dictionary(text)),
});
const olderAccount = record({ data: record({ user: required(olderUser) }) });

function useAuthState() {
  const [profile, setProfileState] = useUserState<Profile>(undefined);
  const [isLoading, setIsLoading] = useUserState(false);
  const [isLoggedIn, setIsLoggedIn] = useUserState(false);
  const [token, setToken] = useUserState<string | null>(null);
  const [refreshToken, setRefreshToken] = useUserState<string | null>(null);
  const [transactionId, setTransactionId] = useState<Echoed>(null);
  const isProfileSet = useRef(false);

  /** After an `await`, pass a function: a copy from before would undo what was saved meanwhile. */
  function setProfile(next: SetStateAction<Profile>) {
    isProfileSet.current = true;
    setProfileState(next);
  }

  // Read again when the token changes.
  useEffect(() => {
    const isSameUser = watchUser();
    sessionQueue(readStoredSignIn).then(
      (stored) => {
        if (!stored || !isSameUser()) return;
        if (!isProfileSet.current) setProfileState(stored.profile);
        setToken(stored.token);
        setRefreshToken(stored.refreshToken);
        setIsLoggedIn(true);
      },
      () => {}, // a storage error leaves the state unchanged
    );
  }, [token]);

  const whileLoading = <Result,>(work: () => Promise<Result>) => whileBusy(setIsLoading, work);

  const login = (userName: string, password: string) =>
    whileLoading(async () => {
      const { authenticate } = await requests();
      const answer = await authenticate({ userName, password });
      if (answer.status === 200) setTransactionId(transaction.read(answer.data).data.transactionId);
      return answer;
    });

  const verifyOtp = (_ignored: unknown, otp: string) =>
    whileLoading(async () => {
      const { getAccount, verifyLoginCode } = await requests();
      const answer = await verifyLoginCode({ transactionId, otp });
      if (answer.status !== 200) return answer;
      const { Token, refresh_token } = olderTokens.read(answer.data).data;
      announceUserChange();
      setIsLoading(true); // the user change has reset it
      await Promise.all([secureStore.set('@Token', Token), secureStore.set('@RefreshToken', refresh_token)]);
      setToken(Token);
      setRefreshToken(refresh_token);
      const account = await getAccount(Token);
      if (account.status !== 200) return account;
      const { user } = olderAccount.read(account.data).data;
      await keyValueStore.set('@AuthData', JSON.stringify(user));
      setProfile(user);
      setIsLoggedIn(true);
      return account;
    });

  const verifyOtpRegistration = (
    registrationId: Echoed,
    userEnteredOTP: string,
    isCustomer: boolean,
    name: string | null,
    mobileNumber: Echoed,
    policyNumber: Echoed,
  ) =>
    whileLoading(async () => {
      const { verifyRegistrationCode } = await requests();
      return verifyRegistrationCode({
        transactionId: registrationId,
        userEnteredOTP,
        isCustomer,
        name,
        mobileNumber,
        policyNumber,
      });
    });

  const logout = () =>
    whileLoading(async () => {
      const { endSession } = await requests();
      const status = await endSession(refreshToken).then(
        (answer) => answer.status,
        logs('The older logout failed; the sign-in is removed all the same.'),
      );
      if (status !== undefined && status !== 200) return;
      await Promise.all([
        keyValueStore.removeMany(['@AuthData', '@mylifecard', '@NORMALLOGIN', '@NONREGLOGIN', '@IDLETIMESTAMP']),
        secureStore.remove('@Token'),
        secureStore.remove('@RefreshToken'),
      ]);
      announceUserChange();
      setProfile(null);
      setTransactionId(null);
    });

  /** Keeps the profile in step after a screen has saved a feature's first visit. */
  const updateActivityStatus = (categoryName: string, subCategories = 'Disclaimer') =>
    setProfileState((current) => current && withVisit(current, categoryName, subCategories));

  return {
    profile,
    isLoading,
    isLoggedIn,
    login,
    logout,
    verifyOtp,
    verifyOtpRegistration,
    setProfile,
    setIsLoading,
    setIsLoggedIn,
    setToken,
    setRefreshToken,
    setTransactionId,
    updateActivityStatus,
  };
}

async function readStoredSignIn() {
  const [token, refreshToken, data] = await Promise.all([
    secureStore.get('@Token'),
    secureStore.get('@RefreshToken'),
    keyValueStore.get('@AuthData'),
  ]);
  return token ? { token, refreshToken, profile: data ? olderUser.read(JSON.parse(data)) : null } : undefined;
}
