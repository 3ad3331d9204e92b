import moment from 'moment-timezone';
import type { ColorName } from '../../../design-system/theme';
import { deviationSwedenTexts as text } from './deviationSwedenTexts';
import { EventType, type TrafficInfo } from './trafficInfo';

const ZONE = 'Europe/Oslo';

/** Ignores case and accents, so that "malmo" finds "Malmö". */
export const normalizeString = (given: string): string =>
  given.toLowerCase().replace(/[äå]/g, 'a').replace(/[öø]/g, 'o');

export const includeDeviation = (given: string, query: string): boolean =>
  normalizeString(given).startsWith(normalizeString(query));

/** Trains whose number or one of whose stops starts with the query. */
export const filterData = (list: TrafficInfo[], query: string): TrafficInfo[] =>
  list.filter(({ trainCode, allStops }) => [trainCode, ...allStops].some((given) => includeDeviation(given, query)));

export function getAffectedStopString({
  firstAffectedStopName: first,
  lastAffectedStopName: last,
}: TrafficInfo): string {
  if (first === null || last === null) return '';
  return first === last ? first : `${first}–${last}`;
}

const getDayString = (daysFromToday: number) => moment.tz(ZONE).add(daysFromToday, 'days').format('YYYY-MM-DD');
export const todayString = () => getDayString(0);
export const tomorrowString = () => getDayString(1);
export const yesterdayString = () => getDayString(-1);

/** "Today", "tomorrow" or "yesterday"; empty for other days. */
export function getBadgeText(nominalDate: string): string {
  if (nominalDate === todayString()) return text('today');
  if (nominalDate === tomorrowString()) return text('tomorrow');
  return nominalDate === yesterdayString() ? text('yesterday') : '';
}

/** The time at the station, regardless of the phone's time zone. */
export const getTimeFromString = (time: string): string => moment.tz(time, ZONE).format('HH:mm');

export function getTrainStatus({ eventType }: Pick<TrafficInfo, 'eventType'>): {
  color: ColorName;
  information: string;
} {
  switch (eventType) {
    case EventType.TRAIN_CANCELLED:
      return { color: 'brightRed', information: text('deviation_event_type_cancelled') };
    case EventType.TRAIN_DELAYED:
      return { color: 'burntYellow', information: text('deviation_event_type_delayed') };
    case EventType.TRAIN_STOPPED:
      return { color: 'burntYellow', information: text('deviation_event_type_stopped') };
    case EventType.TRAIN_CHANGED_ROUTE:
      return { color: 'burntYellow', information: text('deviation_event_type_changed_route') };
    default:
      return { color: 'osloGrey', information: text('deviation_event_type_rest') };
  }
}
