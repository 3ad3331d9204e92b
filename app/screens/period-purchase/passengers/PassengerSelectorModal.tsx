import { useState } from 'react';
import { ChoiceDrawer } from '../../../components/dialogs/ChoiceDrawer';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { InformationOutline24Icon } from '../../../design-system/icons';
import type { SeasonTicketPassenger } from '../../../travel/period-products/SeasonTicketPassenger';
import { seasonTicketPurchaseTexts } from '../seasonTicketPurchaseTexts';
import { PassengerInformationModal } from './PassengerInformationModal';
import { PassengerSelector } from './PassengerSelector';

const analyticsEvents = createAnalyticsEvents('SB_PASSENGER_SELECTOR_MORE_INFO');

interface PassengerSelectorModalProps {
  isVisible: boolean;
  onClose: () => void;
  onPassengerSelected: (passenger: SeasonTicketPassenger) => void;
  passengerTypes: SeasonTicketPassenger[];
  defaultSelected: SeasonTicketPassenger;
}

/** Whoever travels on staff terms does so by a contract. */
function takeContract(passenger: SeasonTicketPassenger): SeasonTicketPassenger | undefined {
  const contracts = passenger.personnelTicketRight?.contractsForUser;
  if (!contracts) return passenger;
  const [selectedDiscountContract] = contracts;
  return (
    selectedDiscountContract && {
      ...passenger,
      selectedDiscountContract,
      description: selectedDiscountContract.description,
    }
  );
}

/** Who is to travel on a season ticket: always one. */
export function PassengerSelectorModal({
  isVisible,
  onClose,
  onPassengerSelected,
  passengerTypes,
  defaultSelected,
}: PassengerSelectorModalProps) {
  const [highlighted, setHighlighted] = useState(defaultSelected);
  const information = useDisclosure();
  const isStaff = ({ personnelTicketRight }: SeasonTicketPassenger) => personnelTicketRight !== undefined;
  const staff = passengerTypes.filter(isStaff);
  const confirm = () => {
    const passenger = takeContract(highlighted);
    if (passenger) onPassengerSelected(passenger);
    onClose();
  };
  const selector = { selectedItem: highlighted, onSelected: setHighlighted };
  return (
    <ChoiceDrawer
      isVisible={isVisible}
      title={seasonTicketPurchaseTexts('choose_passenger')}
      closeBy="cross"
      onClose={onClose}
      confirmText={seasonTicketPurchaseTexts('confirm')}
      onConfirm={confirm}
      isConfirmDisabled={false}
    >
      <PassengerSelector
        {...selector}
        items={passengerTypes.filter((passenger) => !isStaff(passenger))}
        name={seasonTicketPurchaseTexts('choose_passenger')}
      />
      {staff.length > 0 ? (
        <>
          <Heading variant="sm" fontWeight="bold">{`${seasonTicketPurchaseTexts('choose_employee_ticket')}:`}</Heading>
          <PassengerSelector {...selector} items={staff} name={seasonTicketPurchaseTexts('choose_employee_ticket')} />
        </>
      ) : null}
      <Button
        variant="tertiary"
        size="sm"
        alignSelf="flex-start"
        leftIcon={<InformationOutline24Icon />}
        accessibilityLabel={seasonTicketPurchaseTexts('passenger_categories_info')}
        onPress={() => {
          information.onOpen();
          analyticsEvents.SB_PASSENGER_SELECTOR_MORE_INFO();
        }}
      >
        {seasonTicketPurchaseTexts('passenger_categories_info')}
      </Button>
      <PassengerInformationModal
        isVisible={information.isOpen}
        onClose={information.onClose}
        categoryInfoSections={passengerTypes.map(({ typeName = '', description = '' }) => ({
          heading: typeName,
          text: description,
        }))}
      />
    </ChoiceDrawer>
  );
}
