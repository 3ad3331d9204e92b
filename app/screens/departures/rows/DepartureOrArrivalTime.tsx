/*
 * Shows when a vehicle leaves or arrives, in one of three forms. A cancelled journey gets its
 * scheduled time struck through and nothing more. Otherwise the wait is shown if
 * getTimeToDeparture gives one, and a clock time if it doesn't, with the old time beside it when
 * the vehicle is late.
 */
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import { OldValue } from '../../../design-system/OldValue';
import { Text } from '../../../design-system/Text';
import {
  convertStringToFormattedTime,
  getTimeToDeparture,
} from '../../../travel/itineraries/formatting/itineraryTimes';
import { isDelayedAtLeastOneMinute } from '../../../travel/legs/delays';

interface DepartureOrArrivalTimeProps {
  scheduledTime: string;
  expectedTime?: string | undefined;
  timezone: string;
  accessibilityLabel?: string;
  cancelled?: boolean | undefined;
}

const AT_THE_RIGHT = { marginLeft: 'auto' } as const;

/** The time in minutes if it is soon, otherwise as a clock time. Delays are highlighted. */
export function DepartureOrArrivalTime({
  scheduledTime,
  expectedTime,
  timezone,
  accessibilityLabel,
  cancelled = false,
}: DepartureOrArrivalTimeProps) {
  // Must stay above the early return for cancelled journeys, because React needs the same hooks in
  // every render. Without it the wait would go stale, as no prop changes while time passes.
  useRerenderEvery(30_000);
  const scheduled = convertStringToFormattedTime(scheduledTime, timezone);
  if (cancelled) {
    return (
      <Box minWidth="15%" style={AT_THE_RIGHT}>
        <Text
          variant="md"
          color="dimGrey"
          textAlign="right"
          textDecorationLine="line-through"
          accessibilityLabel={accessibilityLabel}
        >
          {scheduled}
        </Text>
      </Box>
    );
  }
  const isLate = isDelayedAtLeastOneMinute(scheduledTime, expectedTime);
  const wait = getTimeToDeparture(expectedTime ?? scheduledTime);
  // Scheduled at 12:00 and expected at 12:05, this gives 12:05 with 12:00 as the old value, until
  // there is a wait, which then replaces both.
  const shown = wait ?? (isLate && expectedTime ? convertStringToFormattedTime(expectedTime, timezone) : scheduled);
  return (
    <Box style={AT_THE_RIGHT} flexDirection="row" alignItems="center" gap={1}>
      {isLate && !wait && (
        <OldValue variant="sm" color="dimGrey">
          {scheduled}
        </OldValue>
      )}
      <Text
        variant="md"
        fontWeight="bold"
        accessibilityLabel={accessibilityLabel}
        {...(isLate && { backgroundColor: 'blonde', paddingHorizontal: 0.5 })}
      >
        {shown}
      </Text>
    </Box>
  );
}
