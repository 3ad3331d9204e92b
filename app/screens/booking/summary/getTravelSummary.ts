import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { getDurationString } from '../../../travel/itineraries/formatting/itineraryTimes';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';

/** The summary lines for a journey from the search. */
export function getTravelSummary({ from, to, departure, arrival, totalDuration }: ItineraryV2) {
  const { days, hours, minutes } = totalDuration;
  const toTime = (time: string) => getFormattedDate(moment(time), DateFormat.Time);
  return {
    fromAndTo: getFromAndToText({ from: from.displayName, to: to.displayName }),
    date: capitalizeFirstLetter(getFormattedDate(moment(departure), DateFormat.WeekdayDate)),
    time: `${toTime(departure)}–${toTime(arrival)}`,
    duration: getDurationString(days, hours, minutes),
  };
}
