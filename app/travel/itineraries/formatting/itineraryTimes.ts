import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import type { Duration } from '../../../core/formatting/Duration';
import { dateTexts } from '../../../core/formatting/dateTexts';
import { durationToMinutes, renderDuration } from '../../../core/formatting/durations';
import { isDelayedAtLeastOneMinute } from '../../legs/delays';
import type { Leg } from '../../legs/Leg';
import { LegMode } from '../../legs/LegMode';
import { isTransferLeg, isWalkLeg } from '../../legs/legPredicates';
import { Submode } from '../../legs/Submode';
import { itineraryRules } from '../itineraryRules';

const CLOCK = 'HH:mm';

export const convertStringToFormattedTime = (isoTime: string, timeZone: string): string =>
  moment.tz(isoTime, timeZone).format(CLOCK);

export const getFormattedTimeWithMomentTimezone = (isoTime: string): string => moment(isoTime).format(CLOCK);

export const getDurationString = (days: number, hours: number, minutes: number): string =>
  renderDuration({ days, hours, minutes });

export const getLegDurationInMinutes = (duration: Duration): number => durationToMinutes(duration);

/** Early vehicles don't count as delayed. */
export const isDelayed = isDelayedAtLeastOneMinute;

/** True also when there are transfers between the walks. */
export const isOnlyWalk = (legs: Leg[]): boolean =>
  legs.some(isWalkLeg) && legs.every((leg) => isWalkLeg(leg) || isTransferLeg(leg));

/** A rail replacement bus gets the icon of a bus. */
export const getTransportIconMode = ({ mode, submode }: { mode: LegMode; submode?: Submode }): LegMode =>
  submode === Submode.RAIL_REPLACEMENT_BUS ? LegMode.BUS : mode;

export const getDateHoursAndMinutesAccessibilityLabel = (isoTime: string): string =>
  getFormattedDate(moment(isoTime), DateFormat.WeekdayDateTime);

/** Minutes until a departure that is near; undefined for a later one, where the clock time is more useful. */
export function getTimeToDeparture(time: string): string | undefined {
  const minutes = moment(time).diff(moment(), 'minutes');
  if (minutes < 0 || minutes >= itineraryRules.minutesToCountDown) return undefined;
  return minutes === 0 ? dateTexts('now') : `${minutes} ${dateTexts('minutes')}`;
}
