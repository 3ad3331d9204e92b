import { DialogBox } from '../../../components/dialogs/DialogBox';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { pickupTimeTexts } from './pickupTimeTexts';

interface ActiveTripModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** Continues to a new order. */
  goToTaxi: () => void;
}

/** Says that a taxi is already ordered, to avoid ordering it twice. */
export const ActiveTripModal = ({ isVisible, onClose, goToTaxi }: ActiveTripModalProps) => (
  <DialogBox isVisible={isVisible} onClose={onClose} header={pickupTimeTexts('active_trip_header')}>
    <Text variant="sm" textAlign="center" marginTop={1} marginBottom={4}>
      {pickupTimeTexts('active_trip_subtext')}
    </Text>
    <Button variant="primary" size="lg" onPress={goToTaxi}>
      {pickupTimeTexts('new_order')}
    </Button>
  </DialogBox>
);
