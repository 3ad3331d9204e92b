import type { StyleProp, ViewStyle } from 'react-native';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Box } from '../../../design-system/Box';
import { LocationSettingsDialog } from '../../../travel/places/position/LocationSettingsDialog';
import { useLocationAuthorization } from '../../../travel/places/position/locationPermission';
import { PlaceType, type SelectablePlace } from '../../../travel/places/selectablePlace';
import { placeSearchTexts } from '../placeSearchTexts';
import { MyPositionComponent } from './shortcutButtons';

interface MyPositionContainerProps {
  onPlaceSelected: (place: SelectablePlace, source: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Selects the traveller's position. Asks for access if necessary, or explains how to allow it in the settings. */
export function MyPositionContainer({ onPlaceSelected, style }: MyPositionContainerProps) {
  const { status, requestLocationPermission } = useLocationAuthorization();
  const explanation = useDisclosure();
  const select = () => onPlaceSelected({ type: PlaceType.CurrentPosition }, 'shortcut-my-position');
  const press = async () => {
    if (status === 'authorized') select();
    else if (status === 'denied') explanation.onOpen();
    else if (status === 'notDetermined' && (await requestLocationPermission()) === 'authorized') select();
  };
  return (
    <Box style={style}>
      <MyPositionComponent onPress={press} />
      <LocationSettingsDialog isOpen={explanation.isOpen} onClose={explanation.onClose} text={placeSearchTexts} />
    </Box>
  );
}
