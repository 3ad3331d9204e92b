import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { Time } from '../../travel-planner/formatting/Time';

interface TimeAndStopInfoProps {
  scheduledTime: string;
  actualTime?: string | undefined;
  timezone: string;
  displayName: string;
  accessibilityLabel?: string;
}

export const TimeAndStopInfo = ({ displayName, ...time }: TimeAndStopInfoProps) => (
  <Box>
    <Time {...time} style={{ position: 'absolute', top: 0, left: 0 }} />
    <Text variant="md" fontWeight="bold" marginLeft={9}>
      {displayName}
    </Text>
  </Box>
);
