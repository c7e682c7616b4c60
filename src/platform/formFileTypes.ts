/** A picture as the picker hands it over: a local path, and the picture once more as base64 text. */
export type PickedImage = {
  path: string;
  mime: string;
  /** Bytes. */
  size?: number;
  data?: string;
  /** The path's last part unless given. */
  name?: string;
};

export const fileNameOf = ({ path, name = path.slice(path.lastIndexOf('/') + 1) }: PickedImage) => name;
