const plain = (text: string) => text.toLowerCase().replace(/[.*+?^${}()|[\]\\]/g, '');

/** The names that hold the searched text, whatever its case; brackets and the like do not count. */
export function matching(names: string[], search: string) {
  const wanted = plain(search);
  return names.filter((name) => plain(name).includes(wanted));
}
