import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import type { PublicTransportLeg } from '../legs/Leg';
import { isFullyCancelledLeg } from '../legs/legPredicates';
import { getAccessibilityLabel } from './getAccessibilityLabel';
import { TimeAndStopInfo } from './TimeAndStopInfo';
import { TransportAndPlatformInfo } from './TransportAndPlatformInfo';
import { useTimeIndent } from './useTimeIndent';

interface DepartureTimeAndStopInfoProps {
  leg: PublicTransportLeg;
  style?: StyleProp<ViewStyle>;
}

export function DepartureTimeAndStopInfo({ leg, style }: DepartureTimeAndStopInfoProps) {
  const { departureScheduled, departureRealTime, from } = leg;
  return (
    <Box style={style}>
      <TimeAndStopInfo
        scheduledTime={departureScheduled}
        actualTime={departureRealTime}
        timezone={from.timezone}
        displayName={from.displayName}
        isCancelled={isFullyCancelledLeg(leg)}
        accessibilityLabel={getAccessibilityLabel('departure', departureScheduled, departureRealTime, from.timezone)}
      />
      <Box style={{ marginLeft: useTimeIndent() }}>
        <TransportAndPlatformInfo leg={leg} />
      </Box>
    </Box>
  );
}
