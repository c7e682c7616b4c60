import { createContext, type ReactNode, useContext } from 'react';
import { useUserState } from './hooks/useUserState';

export type TnpsFeature = 'BASIC_INFO' | 'PAYMENT_INFO' | 'PREMIUM_CERTIFICATE';
type Due = TnpsFeature | false | null;

const Context = createContext({
  isTnpsPopup: null as Due,
  setTnpsPopup: (_feature: Due) => {},
  tnpsPopupVisible: true,
  showTnpsPopup: (_on: boolean) => {},
});

/** The rating that is due, and whether its sheet may be shown now. */
export const useTnpsPopup = () => useContext(Context);

export function TnpsPopupProvider({ children }: { children: ReactNode }) {
  const [isTnpsPopup, setTnpsPopup] = useUserState<Due>(null);
  const [tnpsPopupVisible, showTnpsPopup] = useUserState(true);
  return <Context value={{ isTnpsPopup, setTnpsPopup, tnpsPopupVisible, showTnpsPopup }}>{children}</Context>;
}
