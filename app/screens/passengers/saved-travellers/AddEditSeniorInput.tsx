import { RadioButton } from '../../../components/fields/RadioButton';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { Passenger } from '../../../travel/passengers/Passenger';
import {
  DiscountPassengerCategoryType,
  type SeniorCitizenCategory,
} from '../../../travel/passengers/PassengerCategory';
import { passengerSelectorTexts } from '../selector/passengerSelectorTexts';
import { familyAndFriendsTexts } from './familyAndFriendsTexts';

interface AddEditSeniorInputProps {
  currentPassenger: Passenger;
  category: SeniorCitizenCategory;
  setCurrentPassenger: (passenger: Passenger) => void;
}

export function AddEditSeniorInput({ currentPassenger, category, setCurrentPassenger }: AddEditSeniorInputProps) {
  const isRegardlessOfAge = category.hasDiscountCard === true;
  const choose = (hasDiscountCard: boolean) =>
    setCurrentPassenger({
      ...currentPassenger,
      categories: [{ type: DiscountPassengerCategoryType.SeniorCitizen, hasDiscountCard }],
    });
  return (
    <Box accessibilityRole="radiogroup" accessibilityLabel={familyAndFriendsTexts('senior_info_header')}>
      <SeniorRadioButtonWithoutInfo
        value={isRegardlessOfAge}
        onValueChange={() => choose(true)}
        text={passengerSelectorTexts('regardless_of_age')}
      />
      <SeniorRadioButtonWithoutInfo
        value={!isRegardlessOfAge}
        onValueChange={() => choose(false)}
        text={passengerSelectorTexts('because_of_age')}
      />
    </Box>
  );
}

interface SeniorRadioButtonWithoutInfoProps {
  value: boolean;
  onValueChange: () => void;
  text: string;
}

const SeniorRadioButtonWithoutInfo = ({ value, onValueChange, text }: SeniorRadioButtonWithoutInfoProps) => (
  <RadioButton
    value={value}
    onValueChange={onValueChange}
    size={24}
    accessibilityRole="radio"
    accessibilityState={{ checked: value }}
    style={{ minHeight: 60, alignItems: 'center' }}
  >
    <Text variant="md">{text}</Text>
  </RadioButton>
);
