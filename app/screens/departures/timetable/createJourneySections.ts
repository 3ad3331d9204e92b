import moment, { type Moment } from 'moment-timezone';
import { getDayOrFormattedDate, isSameDay } from '../../../core/formatting/days';
import type { StopPlaceJourney } from '../journey/stopPlaceJourney';

export interface JourneySection {
  /** Empty for the day of the search. */
  title: string;
  data: StopPlaceJourney[];
}

/**
 * Groups journeys by day. The day of the search always comes first, even if it is empty or a delayed train after
 * midnight is listed before it. Without a heading, it would otherwise seem to belong to another day.
 */
export function createJourneySections(journeys: readonly StopPlaceJourney[], searchTime: Moment): JourneySection[] {
  const sections: JourneySection[] = [];
  for (const journey of journeys) {
    const time = moment(journey.realTime);
    const title = isSameDay(time, searchTime) ? '' : getDayOrFormattedDate(time);
    const known = sections.find((section) => section.title === title);
    if (known) known.data.push(journey);
    else sections.push({ title, data: [journey] });
  }
  const searchDay = sections.find(({ title }) => title === '') ?? {
    title: getDayOrFormattedDate(searchTime),
    data: [],
  };
  return [searchDay, ...sections.filter((section) => section !== searchDay)];
}
