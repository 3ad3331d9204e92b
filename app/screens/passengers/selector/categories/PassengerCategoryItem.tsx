import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { Box } from '../../../../design-system/Box';
import { Input } from '../../../../design-system/Input';
import { Text } from '../../../../design-system/Text';
import type { Passenger } from '../../passenger/Passenger';
import {
  CommonCategoryType,
  DiscountPassengerCategoryType,
  type PassengerCategory,
  type SelectableCategoryType,
} from '../../passenger/PassengerCategory';
import { getPassengerIdFromCategoryAndIndex, getPassengerInputErrorType } from '../../passenger/passengerRules';
import { getDescriptionFromCategoryType } from '../../passenger/passengerTexts';
import { passengerSelectorTexts as text } from '../passengerSelectorTexts';
import { SelectorRow } from '../SelectorRow';

interface PassengerCategoryItemProps {
  categoryType: SelectableCategoryType;
  selectedPassengersInCategory: Passenger[];
  /** How many more fit into the whole selection. */
  numberOfFreePlaces: number;
  canShowError: boolean;
  onAddPassenger: (passenger: Passenger) => void;
  onUpdatePassenger: (passenger: Passenger) => void;
  onRemovePassenger: (id: string) => void;
}

const passengerCategoryNeedsInput = (type: SelectableCategoryType, isSweden: boolean): boolean =>
  type === CommonCategoryType.Child ||
  type === DiscountPassengerCategoryType.Student ||
  (type === DiscountPassengerCategoryType.SeniorCitizen && isSweden);

/** Norwegian seniors travel at their rate whatever their age. */
const createCategory = (type: SelectableCategoryType, isSweden: boolean): PassengerCategory =>
  type === DiscountPassengerCategoryType.SeniorCitizen ? { type, hasDiscountCard: !isSweden } : { type };

export function PassengerCategoryItem({
  categoryType,
  selectedPassengersInCategory,
  numberOfFreePlaces,
  canShowError,
  onAddPassenger,
  onUpdatePassenger,
  onRemovePassenger,
}: PassengerCategoryItemProps) {
  const isSweden = useIsAppRegionSweden();
  const passengers = [...selectedPassengersInCategory].sort((a, b) => (a.id < b.id ? -1 : 1));
  const { length: count } = passengers;
  const change = (wanted: number) => {
    if (wanted < count) return onRemovePassenger(getPassengerIdFromCategoryAndIndex(categoryType, count - 1));
    const id = getPassengerIdFromCategoryAndIndex(categoryType, count);
    onAddPassenger({ id, categories: [createCategory(categoryType, isSweden)] });
  };
  return (
    <SelectorRow
      name={getDescriptionFromCategoryType(categoryType)}
      count={count}
      maxValue={count + numberOfFreePlaces}
      onChange={change}
    >
      {categoryType === DiscountPassengerCategoryType.Military && !isSweden && (
        <Text variant="sm" marginTop={1}>
          {text('military_additional_information')}
        </Text>
      )}
      {passengerCategoryNeedsInput(categoryType, isSweden) && (
        <Box flexDirection="row" flexWrap="wrap" gap={1} marginTop={2}>
          {passengers.map((passenger) => (
            <AgeInput
              key={passenger.id}
              passenger={passenger}
              canShowError={canShowError}
              onUpdatePassenger={onUpdatePassenger}
            />
          ))}
        </Box>
      )}
    </SelectorRow>
  );
}

type AgeInputProps = Pick<PassengerCategoryItemProps, 'canShowError' | 'onUpdatePassenger'> & { passenger: Passenger };

const AgeInput = ({ passenger, canShowError, onUpdatePassenger }: AgeInputProps) => (
  <Box width={96}>
    <Input
      label={text('age')}
      inputMode="numeric"
      value={passenger.age === undefined ? '' : String(passenger.age)}
      isInvalid={canShowError && getPassengerInputErrorType(passenger) !== undefined}
      onChange={(typed) => {
        const digits = typed.replace(/\D/g, '').slice(0, 3);
        onUpdatePassenger({ ...passenger, age: digits ? Number(digits) : undefined });
      }}
    />
  </Box>
);
