/** Props for a list that can grow long. React Native keeps 21 screens of rows rendered unless told otherwise. */
export const longList = { windowSize: 3 } as const;
