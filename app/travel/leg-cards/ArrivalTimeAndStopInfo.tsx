import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import type { PublicTransportLeg } from '../legs/Leg';
import { isFullyCancelledLeg } from '../legs/legPredicates';
import { getAccessibilityLabel } from './getAccessibilityLabel';
import { TimeAndStopInfo } from './TimeAndStopInfo';
import { TransportAndPlatformInfo } from './TransportAndPlatformInfo';
import { useTimeIndent } from './useTimeIndent';

interface ArrivalTimeAndStopInfoProps {
  leg: PublicTransportLeg;
  style?: StyleProp<ViewStyle>;
}

export function ArrivalTimeAndStopInfo({ leg, style }: ArrivalTimeAndStopInfoProps) {
  const { arrivalScheduled, arrivalRealTime, to } = leg;
  return (
    <Box style={style}>
      <TimeAndStopInfo
        scheduledTime={arrivalScheduled}
        actualTime={arrivalRealTime}
        timezone={to.timezone}
        displayName={to.displayName}
        isCancelled={isFullyCancelledLeg(leg)}
        accessibilityLabel={getAccessibilityLabel('arrival', arrivalScheduled, arrivalRealTime, to.timezone)}
      />
      <Box style={{ marginLeft: useTimeIndent() }}>
        <TransportAndPlatformInfo leg={leg} isArrival />
      </Box>
    </Box>
  );
}
