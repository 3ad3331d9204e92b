import moment from 'moment-timezone';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { Box } from '../../../../design-system/Box';
import { IconButton } from '../../../../design-system/IconButton';
import { QuestionOutline24Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import type { Passenger } from '../../../../travel/passengers/Passenger';
import { getPassengerInputErrorType } from '../../../../travel/passengers/passengerRules';
import { formatBirthdate } from '../../../user-account/profile/birthdate';
import { passengerSelectorTexts as text } from '../passengerSelectorTexts';
import { AgeInfoModal } from './AgeInfoModal';
import { AgeInputModal } from './AgeInputModal';
import { AgeInputType, getAgeSelection, withAgeSelection } from './AgeSelection';
import { FakeInputFieldButton } from './FakeInputFieldButton';

export interface AgeInputProps {
  passenger: Passenger;
  onUpdatePassenger: (passenger: Passenger) => void;
  canShowError: boolean;
  onlyAllowBirthdate?: boolean | undefined;
  hideHeadline?: boolean | undefined;
  stretchToFit?: boolean | undefined;
}

export function AgeInput({
  passenger,
  onUpdatePassenger,
  canShowError,
  onlyAllowBirthdate = false,
  hideHeadline = false,
  stretchToFit = false,
}: AgeInputProps) {
  const drawer = useDisclosure();
  const information = useDisclosure();
  const selection = getAgeSelection(passenger, onlyAllowBirthdate);
  const isAge = selection.type === AgeInputType.AGE;
  const date = isAge || !selection.datetime ? undefined : formatBirthdate(moment(selection.datetime));
  return (
    <>
      {hideHeadline ? null : (
        <Box flexDirection="row" alignItems="center" gap={1} marginBottom={1}>
          <Text variant="sm" flexShrink={1}>
            {text(onlyAllowBirthdate ? 'add_birthdate' : 'add_age')}
          </Text>
          <IconButton
            variant="ghost"
            size="xs"
            icon={<QuestionOutline24Icon color="ocean" />}
            accessibilityLabel={text('add_age_more_info')}
            onPress={information.onOpen}
          />
        </Box>
      )}
      <FakeInputFieldButton
        onPress={drawer.onOpen}
        value={isAge ? selection.age : date}
        placeholder={text(isAge ? 'age' : 'birthdate')}
        shouldShowError={canShowError && getPassengerInputErrorType(passenger) !== undefined}
        accessibilityLabel={text(onlyAllowBirthdate ? 'add_birthdate' : 'open_modal_add_age')}
        stretchToFit={stretchToFit}
      />
      <AgeInputModal
        isVisible={drawer.isOpen}
        onClose={drawer.onClose}
        confirmedAgeSelection={selection}
        onSelectionConfirmed={(confirmed) => onUpdatePassenger(withAgeSelection(passenger, confirmed))}
        onlyAllowBirthdate={onlyAllowBirthdate}
      />
      <AgeInfoModal isVisible={information.isOpen} onClose={information.onClose} />
    </>
  );
}
