import moment, { type Moment } from 'moment-timezone';
import { getDayOrFormattedDate, isSameDay } from '../../../core/formatting/days';
import type { StopPlaceJourney } from '../journey/stopPlaceJourney';

export interface JourneySection {
  /** Empty for the day that was asked for. */
  title: string;
  data: StopPlaceJourney[];
}

/**
 * The journeys by day. The one that was asked for leads, also when none runs then, or a train that is late until after midnight
 * stands before others: it has no heading, and would go under that of another day.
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
