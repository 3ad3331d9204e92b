import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { getFormattedTimeWithMomentTimezone } from '../../../travel/itineraries/formatting/itineraryTimes';

interface TimeComponentProps {
  departureTime: string;
  arrivalTime: string;
  isCancelled: boolean;
}

/** Times that differ from the timetable have a yellow background. */
export function ItineraryTime({ isDelay, isCancelled, ...times }: TimeComponentProps & { isDelay: boolean }) {
  if (isCancelled || !isDelay) return <TimeComponent {...times} isCancelled={isCancelled} />;
  return (
    <Box backgroundColor="blonde" alignSelf="flex-start">
      <TimeComponent {...times} isCancelled={false} />
    </Box>
  );
}

export const TimeComponent = ({ departureTime, arrivalTime, isCancelled }: TimeComponentProps) => (
  <Text variant="md" fontWeight="bold" textDecorationLine={isCancelled ? 'line-through' : 'none'}>
    {[departureTime, arrivalTime].map(getFormattedTimeWithMomentTimezone).join('–')}
  </Text>
);
