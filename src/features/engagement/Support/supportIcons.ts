/** The pictures of the support cards. `scripts/pictures/tiles.mjs` draws them. */
export const supportIcons = {
  Help: require('./pictures/Help.svg'),
  faq: require('./pictures/faq.svg'),
  hotline: require('./pictures/hotline.svg'),
  office: require('./pictures/office.svg'),
  findus: require('./pictures/findus.svg'),
};
