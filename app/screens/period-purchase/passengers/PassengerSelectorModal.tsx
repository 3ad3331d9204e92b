import { useState } from 'react';
import { ChoiceDrawer } from '../../../components/dialogs/ChoiceDrawer';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Heading } from '../../../design-system/Heading';
import type { SeasonTicketPassenger } from '../../../travel/period-products/SeasonTicketPassenger';
import { seasonTicketPurchaseTexts } from '../seasonTicketPurchaseTexts';
import { PassengerInformationButton } from './PassengerInformationButton';
import { PassengerSelector } from './PassengerSelector';

const analyticsEvents = createAnalyticsEvents('SB_PASSENGER_SELECTOR_MORE_INFO');

interface PassengerSelectorModalProps {
  isVisible: boolean;
  onClose: () => void;
  onPassengerSelected: (passenger: SeasonTicketPassenger) => void;
  passengerTypes: SeasonTicketPassenger[];
  defaultSelected: SeasonTicketPassenger;
}

/** Staff tickets are only valid with a contract, so select the first. */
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

/** Chooses the one passenger of a season ticket. */
export function PassengerSelectorModal({
  isVisible,
  onClose,
  onPassengerSelected,
  passengerTypes,
  defaultSelected,
}: PassengerSelectorModalProps) {
  const [highlighted, setHighlighted] = useState(defaultSelected);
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
      <PassengerInformationButton
        categoryInfoSections={passengerTypes.map(({ typeName = '', description = '' }) => ({
          heading: typeName,
          text: description,
        }))}
        onPress={analyticsEvents.SB_PASSENGER_SELECTOR_MORE_INFO}
      >
        {seasonTicketPurchaseTexts('passenger_categories_info')}
      </PassengerInformationButton>
    </ChoiceDrawer>
  );
}
