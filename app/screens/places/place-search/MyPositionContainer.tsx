import { Linking } from 'react-native';
import { DialogBoxWithTwoButtons } from '../../../components/DialogBoxWithTwoButtons';
import { useDisclosure } from '../../../components/useDisclosure';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Button } from '../../../design-system/Button';
import { DestinationOutline24Icon } from '../../../design-system/icons';
import { useLocationAuthorization } from '../position/locationPermission';
import { PlaceType, type SelectablePlace } from '../selectable-place/selectablePlace';
import { placeSearchTexts } from '../suggestions/placeSearchTexts';

interface MyPositionContainerProps {
  onPlaceSelected: (place: SelectablePlace, source: string) => void;
}

/** Wherever the traveller is; asks for the permission when that is still possible, else tells how to give it. */
export function MyPositionContainer({ onPlaceSelected }: MyPositionContainerProps) {
  const { status, requestLocationPermission } = useLocationAuthorization();
  const explanation = useDisclosure();
  const select = () => onPlaceSelected({ type: PlaceType.CurrentPosition }, 'shortcut-my-position');
  const press = async () => {
    if (status === 'authorized') select();
    else if (status === 'denied') explanation.onOpen();
    else if (status === 'notDetermined' && (await requestLocationPermission()) === 'authorized') select();
  };
  const openSettings = () => {
    explanation.onClose();
    Linking.openSettings?.().catch(doNothingAndReturnUndefined);
  };
  return (
    <>
      <Button variant="tertiary" size="sm" leftIcon={<DestinationOutline24Icon />} onPress={press}>
        {placeSearchTexts('my_position')}
      </Button>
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
    </>
  );
}
