import { createContext, type ReactNode, useContext, useState } from 'react';
import type { PolicyHolderType } from '../base/profile';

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

const Context = createContext({
  regData: empty as RegistrationContextValue,
  setRegData: (_record: RegistrationContextValue) => {},
  getData: (): RegistrationContextValue | undefined => undefined,
  setData: (_part: Partial<RegistrationContextValue>) => {},
});

/** What the registration steps have gathered since the app started. */
export const useRegistration = () => useContext(Context);

export function RegistrationProvider({ children }: { children: ReactNode }) {
  const [regData, publish] = useState<RegistrationContextValue>(empty);
  // Two merges within one step must both hold, before anything is drawn again.
  const [newest] = useState({ record: regData });

  function setRegData(record: RegistrationContextValue) {
    newest.record = record;
    publish(record);
  }
  const getData = () => newest.record;
  const setData = (part: Partial<RegistrationContextValue>) => setRegData({ ...newest.record, ...part });

  return <Context value={{ regData, setRegData, getData, setData }}>{children}</Context>;
}
