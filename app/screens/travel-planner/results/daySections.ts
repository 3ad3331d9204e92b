import moment, { type Moment } from 'moment-timezone';
import { getDayOrFormattedDate, isSameDay } from '../../../core/formatting/days';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';

export interface DaySection<Entry> {
  title: string;
  data: (Entry & { sectionIndex: number })[];
  index: number;
}

/** Groups the entries by day of departure. The day of the search always has a section, even an empty one. */
export function createSections<Entry extends { itinerary: Pick<ItineraryV2, 'departure'> }>(
  entries: Entry[],
  searchMoment: Moment,
): DaySection<Entry>[] {
  const sections: DaySection<Entry>[] = [];
  for (const entry of entries) {
    const title = getDayOrFormattedDate(moment(entry.itinerary.departure));
    const known = sections.find((section) => section.title === title);
    const section = known ?? { title, data: [], index: sections.length };
    section.data.push({ ...entry, sectionIndex: section.index });
    if (!known) sections.push(section);
  }
  if (entries.some(({ itinerary }) => isSameDay(moment(itinerary.departure), searchMoment))) return sections;
  const later = sections.map((section) => ({ ...section, index: section.index + 1 }));
  return [{ title: getDayOrFormattedDate(searchMoment), data: [], index: 0 }, ...later];
}

export const isSectionsEmpty = (sections: Pick<DaySection<unknown>, 'data'>[]): boolean =>
  sections.every(({ data }) => data.length === 0);
