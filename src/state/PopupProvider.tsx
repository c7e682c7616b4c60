import { createContext, type ReactNode, useContext } from 'react';
import { useUserState } from './hooks/useUserState';

const Context = createContext({ popupShow: false, setIsPopupShow: (_on: boolean) => {} });

/** Raised when a membership upgrade's notification is pressed; the home tab answers with its popup. */
export const usePopup = () => useContext(Context);

export function PopupProvider({ children }: { children: ReactNode }) {
  const [popupShow, setIsPopupShow] = useUserState(false);
  return <Context value={{ popupShow, setIsPopupShow }}>{children}</Context>;
}
