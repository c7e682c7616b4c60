import type { PickedImage } from './formFileTypes';

export type PhotoSource = 'camera' | 'gallery';

/** The size is that of the cut-out, which the user chooses under a round guide. */
export type PhotoSettings = { width: number; height: number; cropping: boolean };

/** "refused" stands for an access that the user does not grant. */
export type PhotoAnswer = PickedImage | 'cancelled' | 'refused';
