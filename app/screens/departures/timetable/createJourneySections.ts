import moment, { type Moment } from 'moment-timezone';
import { getDayOrFormattedDate, isSameDay } from '../../../core/formatting/days';
import type { StopPlaceJourney } from '../journey/stopPlaceJourney';

export interface JourneySection {
  /** Empty for the day that was asked for. */
  title: string;
  data: StopPlaceJourney[];
}

/** The journeys by day. When none runs on the day that was asked for, that day leads with an empty section. */
export function createJourneySections(journeys: readonly StopPlaceJourney[], searchTime: Moment): JourneySection[] {
  const sections: JourneySection[] = [];
  for (const journey of journeys) {
    const time = moment(journey.realTime);
    const title = isSameDay(time, searchTime) ? '' : getDayOrFormattedDate(time);
    const known = sections.find((section) => section.title === title);
    if (known) known.data.push(journey);
    else sections.push({ title, data: [journey] });
  }
  const hasSearchDay = sections.some(({ title }) => title === '');
  return hasSearchDay ? sections : [{ title: getDayOrFormattedDate(searchTime), data: [] }, ...sections];
}
