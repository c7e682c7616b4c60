import { getDocumentAsync } from 'expo-document-picker';

export type PickedDocument = { uri: string; name: string; type: string; size: number };

/** Picks several files, of any type unless types are given; none when the user cancels. */
export async function pickDocuments(types: string[] = ['*/*']): Promise<PickedDocument[]> {
  const { assets } = await getDocumentAsync({ type: types, multiple: true, base64: false });
  return (assets ?? []).map(({ uri, name, mimeType = '', size = 0 }) => ({ uri, name, type: mimeType, size }));
}
