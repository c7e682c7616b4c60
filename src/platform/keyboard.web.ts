/** A browser's dialog takes the focus by itself, and gives it back to the field when it closes. */
export function dismissKeyboard() {}
