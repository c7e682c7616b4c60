import { getDocumentAsync } from 'expo-document-picker';

export type PickedDocument = { uri: string; name: string; type: string; size: number };

/** Several files at once, of all types unless some are named; none when the user leaves. */
export async function pickDocuments(types: string[] = ['*/*']): Promise<PickedDocument[]> {
  const { assets } = await getDocumentAsync({ type: types, multiple: true, base64: false });
  return (assets ?? []).map(({ uri, name, mimeType = '', size = 0 }) => ({ uri, name, type: mimeType, size }));
}
