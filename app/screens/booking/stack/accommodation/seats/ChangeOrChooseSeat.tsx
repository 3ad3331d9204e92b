import { createAnalyticsEvents } from '../../../../../core/analytics/createAnalyticsEvents';
import { Button } from '../../../../../design-system/Button';
import { isLegBergensbanen } from '../../../../../travel/legs/isLegBergensbanen';
import { bookingStackTexts } from '../../bookingStackTexts';

const analyticsEvents = createAnalyticsEvents('BOOKING_CHANGE_SEAT_BERGENSBANEN');

interface ChangeOrChooseSeatProps {
  openSeatMap: () => void;
  /** Whether the traveller already has seats. */
  showReservedSeats: boolean;
  serviceLineId?: string | undefined;
}

export const ChangeOrChooseSeat = ({ openSeatMap, showReservedSeats, serviceLineId }: ChangeOrChooseSeatProps) => (
  <Button
    variant="tertiary"
    size="xs"
    marginTop={1}
    style={{ alignSelf: 'flex-start' }}
    onPress={() => {
      if (showReservedSeats && isLegBergensbanen(serviceLineId)) analyticsEvents.BOOKING_CHANGE_SEAT_BERGENSBANEN();
      openSeatMap();
    }}
  >
    {bookingStackTexts(showReservedSeats ? 'change_seat' : 'choose_your_favorite_seat')}
  </Button>
);
