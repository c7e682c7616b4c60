/** Punctuation that people leave out, or that a keyboard adds, makes no difference. */
const plain = (text: string) =>
  text
    .replace(/[.*+?^${}()|[\]\\]/g, '')
    .trim()
    .toLowerCase();

/** The names that contain the searched text, each with the part that can be shown in bold. */
export function matching<Item extends { name?: string }>(items: readonly Item[], search: string) {
  const wanted = plain(search);
  const typed = search.trim();
  return items
    .filter(({ name }) => name && plain(name).includes(wanted))
    .map((item) => ({ item, found: item.name?.toLowerCase().includes(typed.toLowerCase()) ? typed : '' }));
}
