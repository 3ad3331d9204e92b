import { convertStringToFormattedTime } from '../itineraries/formatting/itineraryTimes';
import { isDelayedAtLeastOneMinute } from '../legs/delays';
import { legCardTexts as text } from './legCardTexts';

const keys = {
  departure: { usual: 'departure', old: 'original_departure', changed: 'new_departure_time' },
  arrival: { usual: 'arrival', old: 'original_arrival_time', changed: 'new_arrival_time' },
} as const;

/** For example "Avgang 10:05" or "Original avgangstid: 10:05. Ny avgangstid: 10:12". */
export function getAccessibilityLabel(
  side: keyof typeof keys,
  scheduled: string,
  realTime: string | undefined,
  timezone: string,
): string {
  const { usual, old, changed } = keys[side];
  const format = (time: string) => convertStringToFormattedTime(time, timezone);
  if (!realTime || !isDelayedAtLeastOneMinute(scheduled, realTime)) return `${text(usual)} ${format(scheduled)}`;
  return `${text(old)} ${format(scheduled)}. ${text(changed)} ${format(realTime)}`;
}
