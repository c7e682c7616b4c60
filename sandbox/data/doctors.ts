/** The doctors who take consultations. `picture` names a file in `sandbox/data/pictures`. */
export const doctors = [
  { id: 41, name: 'Dr. Farhana Islam', bmdcNo: 'A-58214', picture: 'doctorFarhana' },
  { id: 42, name: 'Dr. Tanvir Ahmed', bmdcNo: 'A-61377', picture: 'doctorTanvir' },
  { id: 43, name: 'Dr. Nusrat Jahan', bmdcNo: 'A-70925', picture: 'doctorNusrat' },
] as const;
export type Doctor = (typeof doctors)[number];

/** As the partner sends it: a URL on this sandbox. */
export const photoOf = ({ picture }: Doctor, request: string) => `${new URL(request).origin}/pictures/${picture}.png`;
