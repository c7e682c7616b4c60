import { createContext, type Dispatch, type ReactNode, useReducer, useState } from 'react';

type Factories<Action> = Record<string, (dispatch: Dispatch<Action>) => unknown>;
type Bound<Actions> = {
  [Name in keyof Actions]: Actions[Name] extends (dispatch: never) => infer Call ? Call : never;
};

type Options<State, Action, Actions> = {
  reducer: (state: State, action: Action) => State;
  /** Each receives the provider's dispatch and returns what components call. */
  actions: Actions;
  initialState: State;
  displayName: string;
};

/** Makes a context of a reducer's state and its actions. Outside the provider there is the initial state alone. */
export function useReducerContext<State extends object, Action, Actions extends Factories<Action>>({
  reducer,
  actions,
  initialState,
  displayName,
}: Options<State, Action, Actions>) {
  const Context = createContext<State & Partial<Bound<Actions>>>(initialState);
  Context.displayName = displayName;

  function Provider({ children }: { children: ReactNode }) {
    const [state, dispatch] = useReducer(reducer, initialState);
    const [bound] = useState(
      () => Object.fromEntries(Object.entries(actions).map(([name, bind]) => [name, bind(dispatch)])) as Bound<Actions>,
    );
    return <Context value={{ ...state, ...bound }}>{children}</Context>;
  }
  return { Context, Provider };
}
