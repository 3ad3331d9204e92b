import { Text } from '../../design-system/Text';
import { myTripsTexts } from '../../travel/trips/myTripsTexts';

/** Stands where a ticket that holds has its code. */
export const CancelledMark = () => (
  <Text variant="xl-display" fontWeight="bold" textAlign="center" color="brightRed" style={{ padding: 36 }}>
    {myTripsTexts('cancelled_season_ticket')}
  </Text>
);
