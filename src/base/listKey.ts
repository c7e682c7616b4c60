/** An entry's key in a list. One that the server sent without an id is known by its position. */
export const listKey = (id: string | number | undefined, index: number) => String(id ?? `at ${index}`);
