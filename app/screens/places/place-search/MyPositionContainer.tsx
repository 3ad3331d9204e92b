import { useCallback, useRef } from 'react';
import { Linking, type StyleProp, type ViewStyle } from 'react-native';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import { checkLocationPermission, useLocationAuthorization } from '../../../travel/places/position/locationPermission';
import { PlaceType, type SelectablePlace } from '../../../travel/places/selectablePlace';
import { placeSearchTexts } from '../placeSearchTexts';
import { MyPositionComponent } from './shortcutButtons';

interface MyPositionContainerProps {
  onPlaceSelected: (place: SelectablePlace, source: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Wherever the traveller is; asks for the permission when that is still possible, else tells how to give it. */
export function MyPositionContainer({ onPlaceSelected, style }: MyPositionContainerProps) {
  const { status, requestLocationPermission } = useLocationAuthorization();
  const explanation = useDisclosure();
  const openAppSettings = useAppSettings(checkLocationPermission);
  const select = () => onPlaceSelected({ type: PlaceType.CurrentPosition }, 'shortcut-my-position');
  const press = async () => {
    if (status === 'authorized') select();
    else if (status === 'denied') explanation.onOpen();
    else if (status === 'notDetermined' && (await requestLocationPermission()) === 'authorized') select();
  };
  const openSettings = () => {
    explanation.onClose();
    openAppSettings();
  };
  return (
    <Box style={style}>
      <MyPositionComponent onPress={press} />
      <DialogBoxWithTwoButtons
        isVisible={explanation.isOpen}
        onClose={explanation.onClose}
        header={placeSearchTexts('action_needed')}
        text={placeSearchTexts('approve_position_for_device')}
        primaryButtonText={placeSearchTexts('settings')}
        onPrimaryButtonPressed={openSettings}
        secondaryButtonText={placeSearchTexts('settings_later')}
        onSecondaryButtonPressed={explanation.onClose}
      />
    </Box>
  );
}

/** Gives a function that opens the app's page in the phone's settings; the callback runs when the traveller is back. */
function useAppSettings(onReturn: () => void): () => void {
  const isAway = useRef(false);
  useAppBecameActiveEffect(
    useCallback(() => {
      if (isAway.current) onReturn();
      isAway.current = false;
    }, [onReturn]),
  );
  return () => {
    isAway.current = true;
    // A browser has no such page.
    Linking.openSettings?.().catch(doNothingAndReturnUndefined);
  };
}
