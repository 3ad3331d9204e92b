/** No place goes without a name: one whose title is left empty goes by its own. */
export const getTitleOrName = (title: string, place: { name: string }): string => (title.trim() ? title : place.name);
