import { createContext, type ReactNode, useContext } from 'react';

const nothing = { lifecard: false, lifeCardData: {} };
const Context = createContext(nothing);

export const useLifeCard = () => useContext(Context);

/** Holds no state yet: the life card's steps pass their data as route parameters. */
export const LifeCardProvider = ({ children }: { children: ReactNode }) => (
  <Context value={nothing}>{children}</Context>
);
