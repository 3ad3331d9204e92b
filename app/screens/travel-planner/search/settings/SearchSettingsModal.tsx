import { useAtom } from 'jotai';
import { useState } from 'react';
import { BottomDrawer } from '../../../../components/BottomDrawer';
import { DrawerFooter } from '../../../../components/DrawerFooter';
import { DrawerHeader } from '../../../../components/DrawerHeader';
import { useDisclosure } from '../../../../components/useDisclosure';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { LegMode } from '../../../../core/travel/LegMode';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { Checkbox } from '../../../../design-system/Checkbox';
import { DropdownRightFill18Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import { usePassengerSelectorButtonText } from '../../../passengers/passenger/usePassengerSelectorButtonText';
import { getModalityText } from '../../formatting/modalityText';
import { getKeyOfDepartureSelection } from '../../search-state/departureSelection';
import { noPromoCode, PromoCodeStateType } from '../../search-state/promoCodeState';
import { journeyStateAtom, modesSelector, promoCodeStateAtom } from '../../search-state/searchAtoms';
import { searchFormTexts } from '../searchFormTexts';
import { DepartureSelectionButton } from './DepartureSelectionButton';
import { DepartureSelectionModal } from './DepartureSelectionModal';
import { PromotionCodeInput } from './PromotionCodeInput';

const analyticsEvents = createAnalyticsEvents('TP_SETTINGS_DEPARTURE_CHANGED', 'TP_SETTINGS_MODALITIES_CHANGED');

const OFFERED_MODES = [LegMode.TRAIN, LegMode.BUS, LegMode.METRO, LegMode.TRAM, LegMode.WATER];

const isEqualModalities = (a: LegMode[], b: LegMode[]) => a.join() === b.join();

/** The traveller's own copy; it begins anew whenever the value changes. */
function useInternalState<Value>(value: Value) {
  const [state, setState] = useState({ source: value, copy: value });
  if (state.source !== value) setState({ source: value, copy: value });
  return [state.source === value ? state.copy : value, (copy: Value) => setState({ source: value, copy })] as const;
}

interface SearchSettingsModalProps {
  isVisible: boolean;
  onClose: () => void;
  onChoosePassengers: () => void;
  wasAutoOpened: boolean;
}

/** Changes the search only when the traveller confirms. */
export function SearchSettingsModal({
  isVisible,
  onClose,
  onChoosePassengers,
  wasAutoOpened,
}: SearchSettingsModalProps) {
  const [currentJourneyState, storeJourneyState] = useAtom(journeyStateAtom);
  const [currentModes, storeModes] = useAtom(modesSelector);
  const [journeyState, setJourneyState] = useInternalState(currentJourneyState);
  const [modes, setModes] = useInternalState(currentModes);
  const [currentPromoCode, storePromoCode] = useAtom(promoCodeStateAtom);
  const [promoCode, setPromoCode] = useInternalState(currentPromoCode);
  const timePicker = useDisclosure();
  const { departureSearchTime } = journeyState;

  const handleConfirmSettings = () => {
    onClose();
    if (!isEqualModalities(modes, currentModes)) {
      storeModes(modes);
      analyticsEvents.TP_SETTINGS_MODALITIES_CHANGED({ wasAutoOpened });
    }
    const [chosen, current] = [departureSearchTime, currentJourneyState.departureSearchTime];
    if (getKeyOfDepartureSelection(chosen) !== getKeyOfDepartureSelection(current)) {
      storeJourneyState(journeyState);
      analyticsEvents.TP_SETTINGS_DEPARTURE_CHANGED({ wasAutoOpened });
    }
    // A code that was typed but never used doesn't count.
    const code = promoCode.type === PromoCodeStateType.Input ? noPromoCode : promoCode;
    setPromoCode(code);
    if (code.promoCode !== currentPromoCode.promoCode) storePromoCode(code);
  };
  return (
    <BottomDrawer isVisible={isVisible} onClose={onClose}>
      <DrawerHeader>{searchFormTexts('adjust_search')}</DrawerHeader>
      <Box gap={2} paddingHorizontal={3}>
        <Text variant="sm" fontWeight="bold" accessibilityRole="header">
          {searchFormTexts('when_do_you_want_to_travel')}
        </Text>
        <Box alignSelf="flex-start">
          <DepartureSelectionButton value={departureSearchTime} onPress={timePicker.onOpen} />
        </Box>
        <PassengerChoice onPress={onChoosePassengers} />
        <ModalityFilterContainer modes={modes} onChange={setModes} />
        <PromotionCodeInput internalPromoCodeState={promoCode} onInternalPromoCodeStateChange={setPromoCode} />
      </Box>
      <DrawerFooter>
        <Button
          variant="primary"
          size="lg"
          marginHorizontal={3}
          accessibilityLabel={searchFormTexts('button_text_accessibility')}
          onPress={handleConfirmSettings}
        >
          {searchFormTexts('button_text')}
        </Button>
      </DrawerFooter>
      <DepartureSelectionModal
        visible={timePicker.isOpen}
        value={departureSearchTime}
        onChange={(time) => setJourneyState({ ...journeyState, departureSearchTime: time })}
        onClose={timePicker.onClose}
      />
    </BottomDrawer>
  );
}

const PassengerChoice = ({ onPress }: { onPress: () => void }) => (
  <>
    <Text variant="sm" fontWeight="bold" accessibilityRole="header">
      {searchFormTexts('passenger_mode_choice')}
    </Text>
    <Button
      variant="tertiary"
      size="sm"
      alignSelf="flex-start"
      rightIcon={<DropdownRightFill18Icon />}
      onPress={onPress}
    >
      {usePassengerSelectorButtonText(false)}
    </Button>
  </>
);

/** Every mode counts while none is chosen; the last one can't be taken away. */
function ModalityFilterContainer({ modes, onChange }: { modes: LegMode[]; onChange: (modes: LegMode[]) => void }) {
  const included = modes.length > 0 ? modes : OFFERED_MODES;
  const toggle = (mode: LegMode) => {
    const chosen = OFFERED_MODES.filter((offered) => included.includes(offered) !== (offered === mode));
    onChange(chosen.length === OFFERED_MODES.length ? [] : chosen);
  };
  return (
    <>
      <Text variant="sm" fontWeight="bold" accessibilityRole="header">
        {searchFormTexts('travel_mode_choice')}
      </Text>
      {OFFERED_MODES.map((mode) => {
        const isIncluded = included.includes(mode);
        return (
          <Checkbox
            key={mode}
            name={mode}
            isChecked={isIncluded}
            isDisabled={isIncluded && included.length === 1}
            onChange={() => toggle(mode)}
          >
            <Text variant="sm">{getModalityText(mode)}</Text>
          </Checkbox>
        );
      })}
    </>
  );
}
