/*
 * A menu button that leads to the journey's map. It reports the tap itself and leaves the
 * navigation to its caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { MenuNavigationButton } from '../../../../components/buttons/MenuNavigationButton';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { MapOutline24Icon } from '../../../../design-system/icons';
import { travelPlannerTexts } from '../../travelPlannerTexts';

/**
 * The name given here becomes the method called in the press handler, so the two must change
 * together.
 */
const analyticsEvents = createAnalyticsEvents('TP_SEE_JOURNEY_IN_MAP_CLICKED');

interface OpenMapButtonProps {
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const OpenMapButton = ({ style, onPress }: OpenMapButtonProps) => (
  <MenuNavigationButton
    icon={<MapOutline24Icon />}
    text={travelPlannerTexts('see_journey_in_map')}
    textVariant="sm"
    fontWeight="normal"
    style={style}
    onPress={() => {
      // Reported before onPress, so the tap is logged before the caller's handler can do anything
      // else.
      analyticsEvents.TP_SEE_JOURNEY_IN_MAP_CLICKED();
      onPress();
    }}
  />
);
