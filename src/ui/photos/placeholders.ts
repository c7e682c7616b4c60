/** What a card shows or does where its caller gives nothing. */
export const IconPlaceholder = require('./pictures/IconPlaceholder.svg');
export const ImagePlaceholder = require('./pictures/ImagePlaceholder.svg');

export const onlyLogs = (prop: string) => () => console.log(prop);
