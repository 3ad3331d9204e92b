import { Text } from '../../design-system/Text';
import { myTripsTexts } from '../../travel/trips/myTripsTexts';

/** Shown on cancelled tickets in place of the code. */
export const CancelledMark = () => (
  <Text variant="xl-display" fontWeight="bold" textAlign="center" color="brightRed" style={{ padding: 36 }}>
    {myTripsTexts('cancelled_season_ticket')}
  </Text>
);
