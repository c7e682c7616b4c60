/** Servers send bare base64. */
export const PREFIX_IMAGE_TYPE = 'data:image/jpg;base64,';

export const convertBase64StringToImg = (image: string) => `${PREFIX_IMAGE_TYPE}${image}`;

/** For images that are not photos. A record without one shows no image. */
export const pngSource = (image: string | null | undefined) => (image ? `data:image/png;base64,${image}` : undefined);
