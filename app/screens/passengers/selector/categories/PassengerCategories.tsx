import { Box } from '../../../../design-system/Box';
import {
  commonPassengerCategoryTypes,
  discountPassengerCategoryTypes,
  type SelectableCategoryType,
} from '../../../../travel/passengers/PassengerCategory';
import { MaxNumberOfPassengersReachedMessage } from './MaxNumberOfPassengersReachedMessage';
import { PassengerCategoryItem, type PassengerCategoryItemProps } from './PassengerCategoryItem';

interface PassengerCategoriesProps
  extends Omit<
    PassengerCategoryItemProps,
    'categoryType' | 'selectedPassengersInCategory' | 'numberOfSelectedPassengers'
  > {
  /** Excludes fellow travellers. */
  selectedPassengers: PassengerCategoryItemProps['selectedPassengersInCategory'];
  numberOfSelectedFellowTravellers: number;
  lastSelectedPassengerCategory: SelectableCategoryType | undefined;
}

export function PassengerCategories({
  selectedPassengers,
  numberOfSelectedFellowTravellers,
  lastSelectedPassengerCategory,
  ...props
}: PassengerCategoriesProps) {
  const numberOfSelectedPassengers = selectedPassengers.length + numberOfSelectedFellowTravellers;
  const isFull = numberOfSelectedPassengers >= props.maxNumberOfPassengers;
  return (
    <Box gap={1}>
      {[...commonPassengerCategoryTypes, ...discountPassengerCategoryTypes].map((type) => (
        <Box key={type} gap={1}>
          {isFull && type === lastSelectedPassengerCategory ? <MaxNumberOfPassengersReachedMessage /> : null}
          <PassengerCategoryItem
            {...props}
            categoryType={type}
            selectedPassengersInCategory={selectedPassengers.filter(({ categories }) =>
              categories.some((category) => category.type === type),
            )}
            numberOfSelectedPassengers={numberOfSelectedPassengers}
          />
        </Box>
      ))}
    </Box>
  );
}
