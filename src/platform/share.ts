import { Share } from 'react-native';

/** Opens the system's share sheet. Rejects when the phone cannot open it, but not when the user cancels. */
export const share = (content: { title: string; message: string }): Promise<unknown> => Share.share(content);
