import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { OldValue } from '../../../design-system/OldValue';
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

/** The scheduled time; if the vehicle is late, the expected time stands above it. */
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
  if (!actualTime || !isDelayedAtLeastOneMinute(scheduledTime, actualTime)) {
    return (
      <Box style={style}>
        <Text variant={main} fontWeight="bold" accessibilityLabel={accessibilityLabel}>
          {scheduled}
        </Text>
      </Box>
    );
  }
  return (
    <Box style={style} alignItems="flex-start">
      <Text variant={main} fontWeight="bold" backgroundColor="blonde" accessibilityLabel={accessibilityLabel}>
        {convertStringToFormattedTime(actualTime, timezone)}
      </Text>
      <OldValue variant={old}>{scheduled}</OldValue>
    </Box>
  );
}
