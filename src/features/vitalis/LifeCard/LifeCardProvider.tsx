import { createContext, type ReactNode, useContext } from 'react';

const nothing = { lifecard: false, lifeCardData: {} };
const Context = createContext(nothing);

export const useLifeCard = () => useContext(Context);

/** Holds nothing yet: what the life card's steps know travels in their parameters. */
export const LifeCardProvider = ({ children }: { children: ReactNode }) => (
  <Context value={nothing}>{children}</Context>
);
