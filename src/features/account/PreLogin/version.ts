/** The build puts its number in. */
export const version = '3.0.0-b##buildnumber##';
