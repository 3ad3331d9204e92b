import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Button } from '../../../design-system/Button';
import { EditOutline18Icon } from '../../../design-system/icons';
import type { SeasonTicketPassenger } from '../../../travel/period-products/SeasonTicketPassenger';
import { PassengerSelectorModal } from '../../period-purchase/passengers/PassengerSelectorModal';
import { seasonTicketCampaignTexts as text } from './seasonTicketCampaignTexts';

interface PassengerSelectorButtonProps {
  availablePassengers: SeasonTicketPassenger[];
  onPassengerTypeSelected: (type: string) => void;
  selectedPassengerType: string;
}

export function PassengerSelectorButton({
  availablePassengers,
  onPassengerTypeSelected,
  selectedPassengerType,
}: PassengerSelectorButtonProps) {
  const modal = useDisclosure();
  return (
    <>
      <Button
        variant="tertiary"
        size="sm"
        leftIcon={<EditOutline18Icon />}
        accessibilityLabel={text('change_passenger')}
        onPress={modal.onOpen}
      >
        {text('change')}
      </Button>
      <PassengerSelectorModal
        isVisible={modal.isOpen}
        onClose={modal.onClose}
        passengerTypes={availablePassengers}
        defaultSelected={{ type: selectedPassengerType }}
        onPassengerSelected={({ type }) => onPassengerTypeSelected(type)}
      />
    </>
  );
}
