import { getDocumentAsync } from 'expo-document-picker';

export type PickedDocument = { uri: string; name: string; type: string; size: number };

/** Several files at once; none when the user leaves. */
export async function pickDocuments(): Promise<PickedDocument[]> {
  const { assets } = await getDocumentAsync({ multiple: true, base64: false });
  return (assets ?? []).map(({ uri, name, mimeType = '', size = 0 }) => ({ uri, name, type: mimeType, size }));
}
