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

/** The steps add to it what the server tells and, as `firstname` and `lastname`, the typed names. */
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
  /** Around a registration's own login: its last pages and a later upgrade still need the record. */
  keepingRecord: (logIn: () => Promise<void>) => logIn(),
});

/** What the registration steps have gathered since the last login or logout. */
export const useRegistration = () => useContext(RegistrationContext);

/** Outside React's state: two merges within one step must both hold, before the next render. */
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
