import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { DropdownRightFill18Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import type { VehiclePositionStatusMessage } from '../../legs/VehiclePositionStatusMessage';
import { StatusCircleIndicator } from './StatusCircleIndicator';
import { showMapTexts } from './situationMessageTexts';

const analyticsEvents = createAnalyticsEvents('TP_SEE_JOURNEY_IN_MAP_CLICKED');

interface LiveButtonPositionMessageProps {
  status?: VehiclePositionStatusMessage | undefined;
  /** Shown only beside a live status. */
  message: string;
}

interface SituationMessageMapButtonProps extends LiveButtonPositionMessageProps {
  navigateToMap: () => void;
}

/** Opens the map with the vehicle's position, and says whether the vehicle is on time. */
export function SituationMessageMapButton({ navigateToMap, ...status }: SituationMessageMapButtonProps) {
  const press = () => {
    analyticsEvents.TP_SEE_JOURNEY_IN_MAP_CLICKED();
    navigateToMap();
  };
  return (
    <Box marginTop={1.5}>
      <PressableCard
        variant="floating"
        borderRadius="sm"
        paddingVertical={1}
        paddingHorizontal={1.5}
        onPress={press}
        accessibilityLabel={[status.status && status.message, showMapTexts('show_map')].filter(Boolean).join('. ')}
      >
        <LiveButtonPositionMessage {...status} />
      </PressableCard>
    </Box>
  );
}

const LiveButtonPositionMessage = ({ status, message }: LiveButtonPositionMessageProps) => (
  <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between">
    {status ? (
      <Box flexDirection="row" alignItems="center">
        <StatusCircleIndicator color={status.indicatorColor} isInButton />
        <Text variant="sm" marginLeft={1} flexShrink={1}>
          {message}
        </Text>
      </Box>
    ) : null}
    <Box flexDirection="row" alignItems="center" gap={1} flexGrow={status ? 0 : 1} justifyContent="space-between">
      <Text variant="sm" flexShrink={1}>
        {showMapTexts('show_map')}
      </Text>
      <DropdownRightFill18Icon />
    </Box>
  </Box>
);
