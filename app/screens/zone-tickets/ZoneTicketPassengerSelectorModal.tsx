import { useState } from 'react';
import { ChoiceDrawer } from '../../components/dialogs/ChoiceDrawer';
import { SlideIn } from '../../components/motion/SlideIn';
import { StaticAlert } from '../../design-system/StaticAlert';
import {
  type PassengerInformation,
  PassengerType,
  type ZonePassenger,
  type ZonePassengerCategory,
} from '../../travel/period-products/zonePassengers';
import { PassengerInformationButton } from '../period-purchase/passengers/PassengerInformationButton';
import { PassengerCategorySelector } from './PassengerCategorySelector';
import { SendToOthersCheckBox } from './SendToOthersCheckBox';
import { zoneTicketRules } from './zoneTicketRules';
import { zoneTicketTexts as text } from './zoneTicketTexts';

interface ZoneTicketPassengerSelectorModalProps {
  isVisible: boolean;
  /** `passengers` is only given if the traveller has confirmed them. */
  onClose: (passengers?: ZonePassenger[]) => void;
  passengerCategories: ZonePassengerCategory[];
  passengers: ZonePassenger[];
  setSendToOthers: (sendToOthers: boolean) => void;
  sendToOthers: boolean;
  passengerInformation?: PassengerInformation | undefined;
}

const PAUSE_BETWEEN_ROWS = 80;

export const mapCategoryToPassenger = ({ type }: ZonePassengerCategory): ZonePassenger => ({ type });

/** The unconfirmed selection. Starts with the current passengers whenever the drawer opens. */
function usePassengerDraft(isVisible: boolean, passengers: ZonePassenger[], sendToOthers: boolean) {
  const [wasVisible, setWasVisible] = useState(isVisible);
  const [chosen, setChosen] = useState(passengers);
  const [isForOthers, setIsForOthers] = useState(sendToOthers);
  const [highlighted, setHighlighted] = useState<PassengerType>(PassengerType.ADULT);
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    if (isVisible) {
      setChosen(passengers);
      setIsForOthers(sendToOthers);
    }
  }
  const isFull = chosen.length >= zoneTicketRules.mostPassengers;
  return {
    chosen,
    isFull,
    isForOthers,
    setIsForOthers,
    highlighted,
    setHighlighted,
    add(category: ZonePassengerCategory) {
      setHighlighted(category.type);
      if (!isFull) setChosen([...chosen, mapCategoryToPassenger(category)]);
    },
    remove({ type }: ZonePassengerCategory) {
      setHighlighted(type);
      const first = chosen.findIndex((passenger) => passenger.type === type);
      setChosen(chosen.filter((_, index) => index !== first));
    },
  };
}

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
  const draft = usePassengerDraft(isVisible, passengers, sendToOthers);
  const { chosen, isFull, isForOthers, highlighted } = draft;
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
            increase={() => draft.add(category)}
            decrease={() => draft.remove(category)}
            hideIncreaseButton={isFull}
            isSelected={highlighted === category.type}
            onPress={() => draft.setHighlighted(category.type)}
          />
        </SlideIn>
      ))}
      {passengerInformation ? (
        <PassengerInformationButton
          categoryInfoSections={passengerCategories.map(({ categoryName, description }) => ({
            heading: categoryName,
            text: description,
          }))}
          attachmentsToPassengerInfoPage={passengerInformation.attachmentsToPassengerInfoPage}
        >
          {text('more_info')}
        </PassengerInformationButton>
      ) : null}
      <SendToOthersCheckBox
        sendToOthersCheckboxIsChecked={isForOthers}
        setSendToOthersCheckbox={draft.setIsForOthers}
      />
    </ChoiceDrawer>
  );
}
