import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { PolicyHolderType } from '@/base/profile';
import { onUserChange } from '@/base/userChange';
import { whileBusy } from '@/base/whileBusy';

const empty = {
  firstName: '',
  lastName: '',
  email: '',
  /** Ten digits. */
  mobileNumber: '',
  policyNumber: '',
  dateOfBirth: '',
  employeeId: '',
  policyHolderType: '' as PolicyHolderType | '',
  accessToken: '',
  accountCreated: true,
  uuid: '',
};

/** The steps add the server's response fields and the typed names (`firstname`, `lastname`). */
export type RegistrationContextValue = typeof empty & {
  firstname?: string;
  lastname?: string;
  phoneNumber?: string;
} & Record<string, unknown>;

const RegistrationContext = createContext({
  regData: empty as RegistrationContextValue,
  setRegData: (_record: RegistrationContextValue) => {},
  getData: (): RegistrationContextValue | undefined => undefined,
  setData: (_part: Partial<RegistrationContextValue>) => {},
  /** Wraps a registration's own login, which must not clear the record: its last screens and a later upgrade need it. */
  keepingRecord: (logIn: () => Promise<void>) => logIn(),
});

/** What the registration steps have gathered since the last login or logout. */
export const useRegistration = () => useContext(RegistrationContext);

/** Kept outside React state, so that two merges before the next render both apply. */
function recordKeeper(publish: (record: RegistrationContextValue) => void) {
  let newest: RegistrationContextValue = empty;
  let isOwnLogin = false;

  function setRegData(record: RegistrationContextValue) {
    newest = record;
    publish(record);
  }
  function setOwnLogin(on: boolean) {
    isOwnLogin = on;
  }
  return {
    setRegData,
    getData: () => newest,
    setData: (part: Partial<RegistrationContextValue>) => setRegData({ ...newest, ...part }),
    keepingRecord: (logIn: () => Promise<void>) => whileBusy(setOwnLogin, logIn),
    drop: () => void (isOwnLogin || setRegData(empty)),
  };
}

export function RegistrationProvider({ children }: { children: ReactNode }) {
  const [regData, publish] = useState<RegistrationContextValue>(empty);
  const [{ drop, ...operations }] = useState(() => recordKeeper(publish));
  useEffect(() => onUserChange(drop), [drop]);
  return <RegistrationContext value={{ regData, ...operations }}>{children}</RegistrationContext>;
}
