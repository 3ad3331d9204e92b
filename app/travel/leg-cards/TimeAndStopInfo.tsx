import { Box } from '../../design-system/Box';
import { PlaceName } from '../../design-system/PlaceName';
import { Text } from '../../design-system/Text';
import { convertStringToFormattedTime } from '../itineraries/formatting/itineraryTimes';
import { Time } from '../itineraries/formatting/Time';
import { useTimeIndent } from './useTimeIndent';

interface TimeAndStopInfoProps {
  scheduledTime: string;
  actualTime?: string | undefined;
  timezone: string;
  displayName: string;
  accessibilityLabel?: string;
  /** Crosses out the time, as a cancelled ride has no new one. */
  isCancelled?: boolean;
}

export const TimeAndStopInfo = ({ displayName, isCancelled = false, ...time }: TimeAndStopInfoProps) => (
  <Box>
    {isCancelled ? (
      <Text
        variant="md"
        fontWeight="bold"
        textDecorationLine="line-through"
        position="absolute"
        top={0}
        left={0}
        accessibilityLabel={time.accessibilityLabel}
      >
        {convertStringToFormattedTime(time.scheduledTime, time.timezone)}
      </Text>
    ) : (
      <Time {...time} style={{ position: 'absolute', top: 0, left: 0 }} />
    )}
    <PlaceName variant="md" fontWeight="bold" style={{ marginLeft: useTimeIndent() }}>
      {displayName}
    </PlaceName>
  </Box>
);
