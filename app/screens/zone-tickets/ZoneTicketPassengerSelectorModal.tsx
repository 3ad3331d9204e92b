import { useState } from 'react';
import { ChoiceDrawer } from '../../components/dialogs/ChoiceDrawer';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { SlideIn } from '../../components/motion/SlideIn';
import { Button } from '../../design-system/Button';
import { InformationOutline24Icon } from '../../design-system/icons';
import { StaticAlert } from '../../design-system/StaticAlert';
import {
  type PassengerInformation,
  PassengerType,
  type ZonePassenger,
  type ZonePassengerCategory,
} from '../../travel/period-products/zonePassengers';
import { PassengerInformationModal } from '../period-purchase/passengers/PassengerInformationModal';
import { PassengerCategorySelector } from './PassengerCategorySelector';
import { SendToOthersCheckBox } from './SendToOthersCheckBox';
import { zoneTicketTexts as text } from './zoneTicketTexts';

interface ZoneTicketPassengerSelectorModalProps {
  isVisible: boolean;
  /** With the passengers when the traveller has confirmed them. */
  onClose: (passengers?: ZonePassenger[]) => void;
  passengerCategories: ZonePassengerCategory[];
  passengers: ZonePassenger[];
  setSendToOthers: (sendToOthers: boolean) => void;
  sendToOthers: boolean;
  passengerInformation?: PassengerInformation | undefined;
}

const MOST_PASSENGERS = 8;
const PAUSE_BETWEEN_ROWS = 80;

export const mapCategoryToPassenger = ({ type }: ZonePassengerCategory): ZonePassenger => ({ type });

/** Who the ticket is for. Nothing changes before it is confirmed. */
export function ZoneTicketPassengerSelectorModal({
  isVisible,
  onClose,
  passengerCategories,
  passengers,
  setSendToOthers,
  sendToOthers,
  passengerInformation,
}: ZoneTicketPassengerSelectorModalProps) {
  const [wasVisible, setWasVisible] = useState(isVisible);
  const [chosen, setChosen] = useState(passengers);
  const [isForOthers, setIsForOthers] = useState(sendToOthers);
  const [highlighted, setHighlighted] = useState<PassengerType>(PassengerType.ADULT);
  const information = useDisclosure();
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    if (isVisible) {
      setChosen(passengers);
      setIsForOthers(sendToOthers);
    }
  }

  const isFull = chosen.length >= MOST_PASSENGERS;
  const add = (category: ZonePassengerCategory) => {
    setHighlighted(category.type);
    if (!isFull) setChosen([...chosen, mapCategoryToPassenger(category)]);
  };
  const remove = ({ type }: ZonePassengerCategory) => {
    setHighlighted(type);
    const first = chosen.findIndex((passenger) => passenger.type === type);
    setChosen(chosen.filter((_, index) => index !== first));
  };
  return (
    <ChoiceDrawer
      isVisible={isVisible}
      title={text('choose_passenger')}
      closeBy="cross"
      onClose={() => onClose()}
      confirmText={text('confirm')}
      onConfirm={() => {
        onClose(chosen);
        setSendToOthers(isForOthers);
      }}
      isConfirmDisabled={chosen.length === 0}
    >
      {isFull ? (
        <StaticAlert variant="info" accessibilityLiveRegion="polite">
          {text('max_passenger_count_reached')}
        </StaticAlert>
      ) : null}
      {chosen.length > 1 && isForOthers ? (
        <StaticAlert variant="warning" accessibilityLiveRegion="polite">
          {text('tickets_purchased_together')}
        </StaticAlert>
      ) : null}
      {passengerCategories.map((category, index) => (
        <SlideIn key={category.type} inverse delay={index * PAUSE_BETWEEN_ROWS}>
          <PassengerCategorySelector
            passengerCategory={category}
            count={chosen.filter(({ type }) => type === category.type).length}
            increase={() => add(category)}
            decrease={() => remove(category)}
            hideIncreaseButton={isFull}
            isSelected={highlighted === category.type}
            onPress={() => setHighlighted(category.type)}
          />
        </SlideIn>
      ))}
      {passengerInformation ? (
        <Button
          variant="tertiary"
          size="sm"
          alignSelf="flex-start"
          leftIcon={<InformationOutline24Icon />}
          onPress={information.onOpen}
        >
          {text('more_info')}
        </Button>
      ) : null}
      <SendToOthersCheckBox sendToOthersCheckboxIsChecked={isForOthers} setSendToOthersCheckbox={setIsForOthers} />
      {passengerInformation ? (
        <PassengerInformationModal
          isVisible={information.isOpen}
          onClose={information.onClose}
          categoryInfoSections={passengerCategories.map(({ categoryName, description }) => ({
            heading: categoryName,
            text: description,
          }))}
          attachmentsToPassengerInfoPage={passengerInformation.attachmentsToPassengerInfoPage}
        />
      ) : null}
    </ChoiceDrawer>
  );
}
