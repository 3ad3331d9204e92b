import { Button } from '../../../../design-system/Button';
import { DropdownDownFill24Icon, TimeOutline24Icon } from '../../../../design-system/icons';
import { travelSearchTexts } from '../../../../travel/places/travelSearchTexts';
import {
  type DepartureSelection,
  getDisplayTextForDepartureSelectionValue,
  getDisplayTextOfDepartureSelection,
  getDisplayTextOfDepartureSelectionType,
  isArriveBeforeSelection,
  isDepartNowSelection,
} from '../../../../travel/search/departureSelection';
import { searchFormTexts } from '../searchFormTexts';

export function getDepartureSelectionText(selection: DepartureSelection): string {
  if (isDepartNowSelection(selection)) return getDisplayTextOfDepartureSelectionType(selection);
  const time = getDisplayTextForDepartureSelectionValue(selection);
  return isArriveBeforeSelection(selection) ? `${travelSearchTexts('arriveBy')}: ${time}` : time;
}

interface DepartureSelectionButtonProps {
  value: DepartureSelection;
  onPress: () => void;
}

export const DepartureSelectionButton = ({ value, onPress }: DepartureSelectionButtonProps) => (
  <Button
    variant="tertiary"
    size="sm"
    leftIcon={<TimeOutline24Icon />}
    rightIcon={<DropdownDownFill24Icon />}
    accessibilityLabel={`${getDisplayTextOfDepartureSelection(value)}. ${searchFormTexts('change_date_accessibility')}`}
    onPress={onPress}
  >
    {getDepartureSelectionText(value)}
  </Button>
);
