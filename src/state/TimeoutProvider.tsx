import { createContext, type ReactNode, useContext, useState } from 'react';
import { useUserState } from './hooks/useUserState';

const ignore = (_value: never) => {};

const Context = createContext({
  /** Touched within the last second. */
  active: false,
  setIsActive: ignore as (on: boolean) => void,
  /** The session has timed out, and the user has not been told yet. */
  sessionTimeout: false,
  setIsSessionTimeout: ignore as (on: boolean) => void,
  /** Who had issued the session that timed out: "PING" or "VITALIS". */
  issuer: '',
  setIssuerValue: ignore as (issuer: string) => void,
  /** A user without an account is about to be logged out. */
  remindToReg: false,
  setIsRemindToReg: ignore as (on: boolean) => void,
  /** A doctor's video call: nobody touches the phone, and nobody is to be logged out. */
  calling: false,
  setIsCalling: ignore as (on: boolean) => void,
});

/** What the session guard and its popups share. */
export const useTimeout = () => useContext(Context);

export function TimeoutProvider({ children }: { children: ReactNode }) {
  const [active, setIsActive] = useState(true);
  const [sessionTimeout, setIsSessionTimeout] = useUserState(false);
  const [issuer, setIssuerValue] = useState('');
  const [remindToReg, setIsRemindToReg] = useUserState(false);
  const [calling, setIsCalling] = useUserState(false);
  return (
    <Context
      value={{
        active,
        setIsActive,
        sessionTimeout,
        setIsSessionTimeout,
        issuer,
        setIssuerValue,
        remindToReg,
        setIsRemindToReg,
        calling,
        setIsCalling,
      }}
    >
      {children}
    </Context>
  );
}
