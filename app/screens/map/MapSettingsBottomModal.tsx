/*
 * Shows a dialog with two buttons for the type of map and a switch for trains. It keeps no state
 * of its own: each press goes to a setter from the parent, and the new values come back as props.
 * A change therefore applies at once, and closing the dialog neither confirms nor undoes anything.
 */
import { BottomModal } from '../../components/dialogs/BottomModal';
import { Switch } from '../../components/fields/Switch';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { mapScreenTexts as text } from './mapScreenTexts';
import { RoundedSelectionButton } from './RoundedSelectionButton';

interface MapSettingsBottomModalProps {
  isVisible: boolean;
  /**
   * One flag drives both map buttons, so exactly one of them is selected.
   */
  isSatelliteMapEnabled: boolean;
  /**
   * Gets the wanted state instead of toggling, so pressing the type that is already selected
   * changes nothing.
   */
  setIsSatelliteMapEnabled: (isEnabled: boolean) => void;
  isVehiclePositionsEnabled: boolean;
  setVehiclePositionsEnabled: (isEnabled: boolean) => void;
  onClose: () => void;
}

/** Settings for the type of map and for trains. */
export const MapSettingsBottomModal = ({
  isVisible,
  isSatelliteMapEnabled,
  setIsSatelliteMapEnabled,
  isVehiclePositionsEnabled,
  setVehiclePositionsEnabled,
  onClose,
}: MapSettingsBottomModalProps) => (
  <BottomModal isVisible={isVisible} onClose={onClose} headerText={text('map_settings')}>
    <Text variant="md" fontWeight="bold" marginBottom={2}>
      {text('map_type')}
    </Text>
    <Box flexDirection="row" flexWrap="wrap" gap={1}>
      <MapTypeButton
        name="standard"
        isSelected={!isSatelliteMapEnabled}
        onPress={() => setIsSatelliteMapEnabled(false)}
      />
      <MapTypeButton
        name="satellite"
        isSelected={isSatelliteMapEnabled}
        onPress={() => setIsSatelliteMapEnabled(true)}
      />
    </Box>
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={2} marginTop={4} marginBottom={2}>
      <Text variant="md" flexShrink={1}>
        {text('show_trains')}
      </Text>
      <Switch
        value={isVehiclePositionsEnabled}
        onValueChange={setVehiclePositionsEnabled}
        accessibilityLabel={text('show_trains')}
      />
    </Box>
  </BottomModal>
);

interface MapTypeButtonProps {
  /**
   * Also the key of the button's text, so a new type needs an entry in `mapScreenTexts`.
   */
  name: 'standard' | 'satellite';
  isSelected: boolean;
  onPress: () => void;
}

function MapTypeButton({ name, isSelected, onPress }: MapTypeButtonProps) {
  const { colors } = useTheme();
  // The selected button is filled and has no border, while the other is white with a grey one.
  // Passing undefined makes `RoundedSelectionButton` leave out the border's width as well as its
  // colour.
  return (
    <RoundedSelectionButton
      buttonText={text(name)}
      isSelected={isSelected}
      backgroundColor={isSelected ? colors.seaMist : colors.white}
      borderColor={isSelected ? undefined : colors.osloGrey}
      onPress={onPress}
    />
  );
}
