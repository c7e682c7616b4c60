import { createContext, type ReactNode, useContext } from 'react';
import { useUserState } from './hooks/useUserState';

const Context = createContext({ popupShow: false, setIsPopupShow: (_on: boolean) => {} });

/** Set when a membership upgrade notification is tapped; the home tab then shows its popup. */
export const usePopup = () => useContext(Context);

export function PopupProvider({ children }: { children: ReactNode }) {
  const [popupShow, setIsPopupShow] = useUserState(false);
  return <Context value={{ popupShow, setIsPopupShow }}>{children}</Context>;
}
