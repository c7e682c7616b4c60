export const headerImages = {
  bg: require('./pictures/bg.svg'),
  BgHeaderWithPageRef: require('./pictures/bgHeaderWithPageRef.svg'),
  /** The light image, for dark text. */
  appBackgroundWhite: require('./pictures/white.svg'),
};
