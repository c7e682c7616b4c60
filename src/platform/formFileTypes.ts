/** An image as the picker returns it: a local path and the same image as base64. */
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
