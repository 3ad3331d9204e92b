import { GreyLine } from '../../../../components/layout/GreyLine';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { Passenger } from '../../../../travel/passengers/Passenger';
import {
  CommonCategoryType,
  DiscountPassengerCategoryType,
  type PassengerCategory,
  type SelectableCategoryType,
} from '../../../../travel/passengers/PassengerCategory';
import { getPassengerIdFromCategoryAndIndex } from '../../../../travel/passengers/passengerRules';
import { getDescriptionFromCategoryType } from '../../../../travel/passengers/passengerTexts';
import { passengerSelectorTexts as text } from '../passengerSelectorTexts';
import { SelectorRow } from '../SelectorRow';
import { PassengerCategoryInput } from './PassengerCategoryInput';

export interface PassengerCategoryItemProps {
  categoryType: SelectableCategoryType;
  onAddPassenger: (passenger: Passenger, categoryType: SelectableCategoryType) => void;
  onUpdatePassenger: (passenger: Passenger, categoryType: SelectableCategoryType) => void;
  onRemovePassenger: (id: string, categoryType: SelectableCategoryType) => void;
  selectedPassengersInCategory: Passenger[];
  canShowError: boolean;
  maxNumberOfPassengers: number;
  /** Total in all categories, including fellow travellers. */
  numberOfSelectedPassengers: number;
}

const passengerCategoryNeedsInput = (type: SelectableCategoryType, isSweden: boolean): boolean =>
  type === CommonCategoryType.Child ||
  type === DiscountPassengerCategoryType.Student ||
  (type === DiscountPassengerCategoryType.SeniorCitizen && isSweden);

/** In Norway, seniors get their rate without entering an age. */
const createCategory = (type: SelectableCategoryType, isSweden: boolean): PassengerCategory =>
  type === DiscountPassengerCategoryType.SeniorCitizen && !isSweden ? { type, hasDiscountCard: true } : { type };

const sortOnId = (passengers: Passenger[]): Passenger[] =>
  [...passengers].sort((one, other) => (one.id < other.id ? -1 : 1));

export function PassengerCategoryItem({
  categoryType,
  onAddPassenger,
  onUpdatePassenger,
  onRemovePassenger,
  selectedPassengersInCategory,
  canShowError,
  maxNumberOfPassengers,
  numberOfSelectedPassengers,
}: PassengerCategoryItemProps) {
  const isSweden = useIsAppRegionSweden();
  const count = selectedPassengersInCategory.length;
  const change = (wanted: number) => {
    if (wanted < count) {
      onRemovePassenger(getPassengerIdFromCategoryAndIndex(categoryType, count - 1), categoryType);
      return;
    }
    const id = getPassengerIdFromCategoryAndIndex(categoryType, count);
    onAddPassenger({ id, categories: [createCategory(categoryType, isSweden)] }, categoryType);
  };
  return (
    <SelectorRow
      name={getDescriptionFromCategoryType(categoryType)}
      count={count}
      maxValue={maxNumberOfPassengers - numberOfSelectedPassengers + count}
      onChange={change}
    >
      {categoryType === DiscountPassengerCategoryType.Military && !isSweden ? (
        <>
          <GreyLine style={{ marginVertical: 12 }} />
          <Text variant="sm">{text('military_additional_information')}</Text>
        </>
      ) : null}
      {passengerCategoryNeedsInput(categoryType, isSweden)
        ? sortOnId(selectedPassengersInCategory).map((passenger, index) => (
            <Box key={passenger.id}>
              <GreyLine style={{ marginVertical: 12 }} />
              <PassengerCategoryInput
                passenger={passenger}
                canShowError={canShowError}
                onUpdatePassenger={(changed) => onUpdatePassenger(changed, categoryType)}
                hideHeadline={index > 0}
              />
            </Box>
          ))
        : null}
    </SelectorRow>
  );
}
