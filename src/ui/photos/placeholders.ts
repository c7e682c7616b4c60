/** Defaults for the props that a card's caller omits. */
export const IconPlaceholder = require('./pictures/IconPlaceholder.svg');
export const ImagePlaceholder = require('./pictures/ImagePlaceholder.svg');
