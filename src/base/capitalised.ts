/** The policy system keeps names in capitals: "SALMA AKTER" reads "Salma Akter". */
export const capitalised = (name: string | null | undefined) =>
  (name ?? '').toLowerCase().replace(/(^|\s)\S/g, (start) => start.toUpperCase());
