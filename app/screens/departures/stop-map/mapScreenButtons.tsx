/*
 * Renders the floating controls of the stop map in two forms: a column of two buttons for when the
 * position is known, and a pill that asks for the position to be activated. Neither form keeps
 * state. What is shown comes from the props, and presses go back through the callbacks. The pill's
 * outer box uses `box-none`, so touches beside the pill aren't caught by that box.
 */
import { View } from 'react-native';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { PositionFill30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { MyPositionButton, SatelliteMapButton } from '../../../travel/map/buttons/mapButtons';
import { mapTexts } from './mapTexts';

interface PositionedMapButtonsProps {
  /**
   * The map type shown now. The spoken label names the type a press leads to, so `true` is read as
   * a change to the standard map.
   */
  isSatelite: boolean;
  onToggleSatelite: () => void;
  onMyPositionPressed: () => void;
}

/** The map's buttons if the traveller's position is known. */
export const PositionedMapButtons = ({
  isSatelite,
  onToggleSatelite,
  onMyPositionPressed,
}: PositionedMapButtonsProps) => (
  <View>
    <SatelliteMapButton
      accessibilityLabel={mapTexts('toggle_satellite')(isSatelite)}
      onPress={onToggleSatelite}
      style={{ marginTop: 6 }}
    />
    <MyPositionButton
      accessibilityLabel={mapTexts('accessibility_label_location_button')}
      onPress={onMyPositionPressed}
      style={{ marginTop: 6 }}
    />
  </View>
);

/** At the bottom, centred in the space beside the back button. */
export const ActivateMyPositionButton = ({ onPress }: { onPress: () => void }) => (
  <Box flex={1} alignSelf="flex-end" alignItems="center" pointerEvents="box-none">
    <PressArea
      feedback="dim"
      accessibilityRole="button"
      accessibilityLabel={mapTexts('activate_position')}
      onPress={onPress}
      style={{ borderRadius: 50 }}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        gap={1}
        backgroundColor="white"
        style={{ padding: 6, borderRadius: 50 }}
      >
        <PositionFill30Icon />
        <Text variant="sm" flexShrink={1} marginRight={1}>
          {mapTexts('activate_position')}
        </Text>
      </Box>
    </PressArea>
  </Box>
);
