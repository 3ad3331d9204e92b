import moment from 'moment-timezone';
import { useWindowDimensions } from 'react-native';
import { colors } from '../../../../components/colors';
import { isAndroid } from '../../../../core/device/device';
import { Box } from '../../../../design-system/Box';
import { useHasLargeText } from '../../../../design-system/base/useTextGrowth';
import { OldValue } from '../../../../design-system/OldValue';
import { Text } from '../../../../design-system/Text';
import { DEPARTURE_TIME_FORMAT } from './reservableDeparture';

interface TimeWithRealtimeProps {
  realTime?: string | undefined;
  scheduled: string;
  /** Whether a delay is highlighted in either time, so that both are aligned with each other. */
  delayPresent: boolean;
  arrival?: boolean;
}

/** In dp. Aligns a plain time with a highlighted one. */
export const getTimeMargin = (delayPresent: boolean): number => {
  if (isAndroid()) return delayPresent ? 5 : -5;
  return delayPresent ? 8 : 0;
};

const format = (time: string) => moment(time).format(DEPARTURE_TIME_FORMAT);

/** In dp. Smaller in narrow windows, so that two times fit side by side. */
const LARGE = 60;
const getLargeSize = (width: number) => Math.min(LARGE, Math.floor(width * 0.14));

/** The scheduled time. If the real time is another one, that is highlighted above it. */
export function TimeWithRealtime({ realTime, scheduled, delayPresent, arrival = false }: TimeWithRealtimeProps) {
  const hasLargeText = useHasLargeText();
  const { width } = useWindowDimensions();
  if (!realTime || format(realTime) === format(scheduled)) {
    const size = getLargeSize(width);
    return (
      <Text
        variant="xl-display"
        fontWeight="bold"
        allowFontScaling={!hasLargeText}
        style={[{ marginTop: getTimeMargin(delayPresent) }, hasLargeText && { fontSize: size, lineHeight: size }]}
      >
        {format(scheduled)}
      </Text>
    );
  }
  return (
    <Box alignItems={arrival ? 'flex-end' : 'flex-start'}>
      <Box borderRadius="sm" paddingHorizontal={0.5} style={{ backgroundColor: colors.yellow40 }}>
        <Text variant="xl-display" fontWeight="bold">
          {format(realTime)}
        </Text>
      </Box>
      <OldValue variant="sm" color="dimGrey" fontStyle="italic">
        {format(scheduled)}
      </OldValue>
    </Box>
  );
}
