import { Share } from 'react-native';

/** Opens the system's share sheet. Fails when the phone refuses it; a cancel is no failure. */
export const share = (content: { title: string; message: string }): Promise<unknown> => Share.share(content);
