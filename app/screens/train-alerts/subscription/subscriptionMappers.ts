/*
 * Converts alerts between the app's form, the backend's form and the older form for requesting
 * lines, and turns favourites and recent searches into routes. On the way in, a list of upper-case
 * day names becomes a record of booleans, and on the way out it becomes a list again. The
 * functions leave their input unchanged, but the request for saving also depends on the current
 * language.
 */
import { getLanguage } from '../../../core/texts/currentLanguage';
import type { Language } from '../../../core/texts/Language';
import { PlaceCategoryId } from '../../../travel/places/placeCategories';
import type { ExternalReference, RecentPlace } from '../../../travel/places/selectablePlace';
import type { SearchPair } from '../../places/recent/recentSearchPairs';
import type { SubscriptionV1 } from './availableLines';
import { formatClockTime, parseClockTime } from './clockTime';
import type { PeriodSubscription } from './PeriodSubscription';
import type { StationRef, StationRoute } from './StationRef';
import type { SubscriptionV2 } from './SubscriptionV2';
import { toWeekdayArray, toWeekdays } from './weekdays';

/**
 * Parsing and formatting the times gives them two-digit hours and minutes, so "7:30" becomes
 * "07:30" and equal times compare as equal text.
 */
export const mapPeriodSubscriptionToV2 = (subscription: PeriodSubscription): SubscriptionV2 => ({
  id: subscription.id,
  from: { code: subscription.fromNsrCode, name: subscription.fromStationName },
  to: { code: subscription.toNsrCode, name: subscription.toStationName },
  startTime: formatClockTime(parseClockTime(subscription.startTime)),
  endTime: formatClockTime(parseClockTime(subscription.endTime)),
  weekdays: toWeekdays(subscription.weekdays),
  lineIds: subscription.lineIds,
});

export interface PeriodSubscriptionRequest extends Omit<PeriodSubscription, 'id'> {
  /** The language of the alerts. */
  language: Language;
}

/**
 * Leaves out the id, which isn't part of the body. The days must be in upper case, since
 * toWeekdays recognises no other form when they come back. The language is read at each call, so
 * an alert carries the one in use when it is sent.
 */
export const mapSubscriptionV2ToPeriodSubscriptionRequest = ({
  from,
  to,
  startTime,
  endTime,
  weekdays,
  lineIds,
}: SubscriptionV2): PeriodSubscriptionRequest => ({
  fromNsrCode: from.code,
  toNsrCode: to.code,
  fromStationName: from.name,
  toStationName: to.name,
  startTime,
  endTime,
  weekdays: toWeekdayArray(weekdays).map((day) => day.toUpperCase()),
  lineIds,
  language: getLanguage(),
});

/**
 * Expects a time with one colon: "07:30" becomes "0730".
 */
export const formatTimeForV1 = (time: string): string => time.replace(':', '');

/**
 * The stations, days and line ids are shared with the alert, not copied, so changing them in the
 * result would change the alert as well.
 */
export const mapSubscriptionV2ToV1 = ({
  from,
  to,
  startTime,
  endTime,
  weekdays,
  lineIds,
}: SubscriptionV2): SubscriptionV1 => ({
  from,
  to,
  startTime: formatTimeForV1(startTime),
  endTime: formatTimeForV1(endTime),
  active: true,
  stationPairId: `${from.code}-${to.code}`,
  weekdays,
  lines: lineIds,
});

/**
 * Picks out the two stations, so that other fields of a favourite don't follow along.
 */
export const mapFavoriteToRoute = ({ from, to }: StationRoute): StationRoute => ({ from, to });

const getNsrCodeFromExternalReferences = (references: ExternalReference[]): string | undefined =>
  references.find(({ origin }) => origin === 'NSR')?.id;

/**
 * A place without a reference from NSR keeps its name but gets an empty code, so use
 * isTrainNSRStop first where a code is required.
 */
export const mapRecentPlaceToStopPlace = ({ externalReferences, name }: RecentPlace): StationRef => ({
  code: getNsrCodeFromExternalReferences(externalReferences) ?? '',
  name,
});

export const mapRecentPairToRoute = ({ first, second }: SearchPair): StationRoute => ({
  from: mapRecentPlaceToStopPlace(first),
  to: mapRecentPlaceToStopPlace(second),
});

/** Whether the place is a train station that alerts support. */
export const isTrainNSRStop = ({ externalReferences, categories }: RecentPlace): boolean =>
  getNsrCodeFromExternalReferences(externalReferences) !== undefined &&
  categories.some(({ id }) => id === PlaceCategoryId.RAILWAY_STATION);
