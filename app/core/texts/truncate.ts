/** At most `max` characters, the last of them "…" when something is missing. */
export const truncate = (text: string, max: number) => (text.length <= max ? text : `${text.slice(0, max - 1)}…`);
