import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { isDelayedAtLeastOneMinute } from '../../legs/delays';
import { convertStringToFormattedTime } from './itineraryTimes';

interface TimeProps {
  scheduledTime: string;
  actualTime?: string | undefined;
  timezone: string;
  variant?: 'medium' | 'small';
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string | undefined;
}

const SIZES = { medium: { main: 'md', old: 'sm' }, small: { main: 'sm', old: 'xs' } } as const;

/** The time of the timetable or, when the vehicle is late, the real one above it. */
export function Time({
  scheduledTime,
  actualTime,
  timezone,
  variant = 'medium',
  style,
  accessibilityLabel,
}: TimeProps) {
  const { main, old } = SIZES[variant];
  const scheduled = convertStringToFormattedTime(scheduledTime, timezone);
  const label = accessibilityLabel ?? scheduled;
  if (!actualTime || !isDelayedAtLeastOneMinute(scheduledTime, actualTime)) {
    return (
      <Box style={style}>
        <Text variant={main} fontWeight="bold" accessibilityLabel={label}>
          {scheduled}
        </Text>
      </Box>
    );
  }
  return (
    <Box style={style} alignItems="flex-start">
      <Text variant={main} fontWeight="bold" backgroundColor="blonde" accessibilityLabel={label}>
        {convertStringToFormattedTime(actualTime, timezone)}
      </Text>
      <Text variant={old} textDecorationLine="line-through" aria-hidden importantForAccessibility="no">
        {scheduled}
      </Text>
    </Box>
  );
}
