import { useEffect, useRef } from 'react';
import { DialogBox } from '../../../../components/dialogs/DialogBox';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { RadioButton } from '../../../../components/fields/RadioButton';
import { Box } from '../../../../design-system/Box';
import { IconButton } from '../../../../design-system/IconButton';
import { InformationOutline24Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import { DiscountPassengerCategoryType } from '../../../../travel/passengers/PassengerCategory';
import { passengerSelectorTexts as text } from '../passengerSelectorTexts';
import { AgeInput, type AgeInputProps } from './AgeInput';

/** Why the senior rate applies: the passenger's age, or regardless of it. */
export const SeniorCitizenType = {
  AGE_IS_NECESSARY: 'AGE_IS_NECESSARY',
  DISABILITY_BENEFITS: 'DISABILITY_BENEFITS',
} as const;
export type SeniorCitizenType = (typeof SeniorCitizenType)[keyof typeof SeniorCitizenType];

const labels = { AGE_IS_NECESSARY: 'because_of_age', DISABILITY_BENEFITS: 'regardless_of_age' } as const;
const explanations = {
  AGE_IS_NECESSARY: 'because_of_age_info',
  DISABILITY_BENEFITS: 'regardless_of_age_info',
} as const;

type SeniorCitizenInputProps = Pick<
  AgeInputProps,
  'onUpdatePassenger' | 'passenger' | 'canShowError' | 'onlyAllowBirthdate'
>;

export function SeniorCitizenInput({ passenger, onUpdatePassenger, ...ageInput }: SeniorCitizenInputProps) {
  const [category] = passenger.categories;
  const isRegardlessOfAge =
    category?.type === DiscountPassengerCategoryType.SeniorCitizen && category.hasDiscountCard === true;
  const choose = (type: SeniorCitizenType) => {
    const hasDiscountCard = type === SeniorCitizenType.DISABILITY_BENEFITS;
    const { SeniorCitizen } = DiscountPassengerCategoryType;
    onUpdatePassenger({ ...passenger, categories: [{ type: SeniorCitizen, hasDiscountCard }] });
  };
  const chooseFirst = useRef(() =>
    choose(isRegardlessOfAge ? SeniorCitizenType.DISABILITY_BENEFITS : SeniorCitizenType.AGE_IS_NECESSARY),
  );
  useEffect(() => chooseFirst.current(), []);

  return (
    <Box accessibilityRole="radiogroup" accessibilityLabel={text('add_age')}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={2}>
        <SeniorRadioButton
          seniorCitizenType={SeniorCitizenType.AGE_IS_NECESSARY}
          value={!isRegardlessOfAge}
          onValueChange={choose}
        />
        {isRegardlessOfAge ? null : (
          <Box>
            <AgeInput passenger={passenger} onUpdatePassenger={onUpdatePassenger} hideHeadline {...ageInput} />
          </Box>
        )}
      </Box>
      <SeniorRadioButton
        seniorCitizenType={SeniorCitizenType.DISABILITY_BENEFITS}
        value={isRegardlessOfAge}
        onValueChange={choose}
      />
    </Box>
  );
}

interface SeniorRadioButtonProps {
  seniorCitizenType: SeniorCitizenType;
  value: boolean;
  onValueChange: (type: SeniorCitizenType) => void;
}

function SeniorRadioButton({ seniorCitizenType, value, onValueChange }: SeniorRadioButtonProps) {
  const information = useDisclosure();
  const label = text(labels[seniorCitizenType]);
  return (
    <Box flexDirection="row" alignItems="center" gap={1}>
      <RadioButton
        value={value}
        onValueChange={() => onValueChange(seniorCitizenType)}
        accessibilityRole="radio"
        accessibilityState={{ checked: value }}
        style={{ minHeight: 60, alignItems: 'center' }}
      >
        <Text variant="sm">{label}</Text>
      </RadioButton>
      <AgeInfoButton label={label} onInfoPressed={information.onOpen} />
      <SeniorInfoDialogBox
        isVisible={information.isOpen}
        onClose={information.onClose}
        seniorCitizenType={seniorCitizenType}
      />
    </Box>
  );
}

const AgeInfoButton = ({ label, onInfoPressed }: { label: string; onInfoPressed: () => void }) => (
  <IconButton
    variant="ghost"
    size="xs"
    icon={<InformationOutline24Icon color="ocean" />}
    accessibilityLabel={`${text('add_age_more_info')}: ${label}`}
    onPress={onInfoPressed}
  />
);

interface SeniorInfoDialogBoxProps {
  isVisible: boolean;
  onClose: () => void;
  seniorCitizenType: SeniorCitizenType;
}

const SeniorInfoDialogBox = ({ isVisible, onClose, seniorCitizenType }: SeniorInfoDialogBoxProps) => (
  <DialogBox
    isVisible={isVisible}
    onClose={onClose}
    header={text(labels[seniorCitizenType])}
    text={text(explanations[seniorCitizenType])}
    primaryButtonText={text('close')}
    onPrimaryButtonPressed={onClose}
  />
);
