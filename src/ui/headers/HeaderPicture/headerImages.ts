export const headerImages = {
  bg: require('./pictures/bg.svg'),
  BgHeaderWithPageRef: require('./pictures/bgHeaderWithPageRef.svg'),
  /** The light one, under dark texts. */
  appBackgroundWhite: require('./pictures/white.svg'),
};
