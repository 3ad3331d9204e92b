import type { LegWithSeatReservation } from '../../../travel/seat-reservations/itineraryWithReservations';
import type { SeatAppSeat } from '../seat-map/SeatAppMessage';
import { type AccommodationConfiguration, createElmAppParams } from '../seat-map/seasonSeatAppParams';
import { TrainSeatMap } from '../seat-map/TrainSeatMap';

interface SeasonSeatChooserWebViewProps {
  leg: LegWithSeatReservation;
  accommodationConfiguration: AccommodationConfiguration;
  onReserveSeat: (seats: SeatAppSeat[]) => void;
  goBack: () => void;
  /** Called when the map itself reports an error. */
  onError: (error: unknown) => void;
}

/** The seat map of a train, for season tickets. */
export function SeasonSeatChooserWebView({
  leg,
  accommodationConfiguration,
  onReserveSeat,
  goBack,
  onError,
}: SeasonSeatChooserWebViewProps) {
  return (
    <TrainSeatMap
      createParams={() => createElmAppParams(leg, accommodationConfiguration)}
      onMessage={({ ok, error, seatUpdate, selectedSeats }) => {
        if (!ok || (seatUpdate === false && !selectedSeats)) onError(error);
        else if (seatUpdate === false) onReserveSeat(selectedSeats ?? []);
      }}
      goBack={goBack}
    />
  );
}
