import { useState } from 'react';
import { Counter } from '../../../../components/fields/Counter';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { isLoading } from '../../../../travel/orders/bookingState';
import { bookingTexts } from '../bookingTexts';
import type { PendingChange } from '../usePendingChange';

interface AddSleepingCompartmentsProps {
  selectedAccommodation: AccommodationOnLeg;
  onUpdateAccommodation: (accommodation: AccommodationOnLeg, count: number) => Promise<unknown> | undefined;
  pendingChange: PendingChange;
}

/** The number of compartments to book. Shows the order's number, except while a press is on its way to the order. */
export function AddSleepingCompartments({
  selectedAccommodation,
  onUpdateAccommodation,
  pendingChange,
}: AddSleepingCompartmentsProps) {
  const { bookingState } = useBookingContext();
  const { limit, selectedQuantity = 1 } = selectedAccommodation;
  const [wanted, setWanted] = useState<number>();
  const count = wanted ?? selectedQuantity;

  const changeTo = (next: number) => {
    if (next === selectedQuantity) {
      setWanted(undefined);
      pendingChange.drop();
      return;
    }
    setWanted(next);
    pendingChange.change(async () => {
      const result = await onUpdateAccommodation(selectedAccommodation, next);
      setWanted(undefined);
      return result;
    });
  };

  return (
    <Box paddingTop={3} paddingBottom={5}>
      <Text variant="sm" fontWeight="bold" accessibilityRole="header">
        {bookingTexts('add_sleeping_compartment')}
      </Text>
      <Text variant="sm" marginTop={1.5}>
        {bookingTexts('add_sleeping_compartment_description')}
      </Text>
      <Counter
        style={{ marginTop: 20 }}
        count={count}
        minCount={limit?.minimum ?? 1}
        maxCount={limit?.maximum}
        disabled={isLoading(bookingState)}
        onDecrease={() => changeTo(count - 1)}
        onIncrease={() => changeTo(count + 1)}
        accessibilityLabelDecrease={bookingTexts('accessibility_remove_compartment')}
        accessibilityLabelIncrease={bookingTexts('accessibility_add_compartment')}
      />
    </Box>
  );
}
