import type { PickedImage } from './formFileTypes';

export type PhotoSource = 'camera' | 'gallery';

/** The size is that of the crop, which the user chooses under a round guide. */
export type PhotoSettings = { width: number; height: number; cropping: boolean };

/** "refused" means that the user denied the permission. */
export type PhotoAnswer = PickedImage | 'cancelled' | 'refused';
