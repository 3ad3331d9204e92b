/** Cuts the text to at most `max` characters, ending in "…" if something is missing. */
export const truncate = (text: string, max: number) => (text.length <= max ? text : `${text.slice(0, max - 1)}…`);
