/** If the title is empty, the place's own name is used. */
export const getTitleOrName = (title: string, place: { name: string }): string => (title.trim() ? title : place.name);
