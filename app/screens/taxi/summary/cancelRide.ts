import moment from 'moment-timezone';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { LogSource } from '../../../core/logging/LogSource';
import { cancelTaxiTrip, fetchTaxiTripDetails } from '../../../travel/taxi/taxiApi';
import { isTripCancledState } from '../../../travel/taxi/taxiTripState';
import { createCancellation } from '../../../travel/trips/cancellation/createCancellation';
import { removeActiveTaxiTrip } from '../../../travel/trips/trips-state/activeTaxiTrips';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { deleteTimestampOfLastTrip } from '../order/lastTaxiTrip';

const events = createAnalyticsEvents('TAXI_CANCEL_BOOKING', 'TAXI_CANCEL_TRIP_SUCCESS', 'TAXI_CANCEL_TRIP_FAILED');

interface BookedRide {
  tripId: string;
  isInGoodTime: boolean;
}

/** Times without an offset are in UTC. */
export const isInGoodTime = (requestedPickUpTime: string): boolean =>
  moment().isBefore(moment.utc(requestedPickUpTime).subtract(15, 'minutes'));

export const { cancel: cancelRide } = createCancellation({
  getKey: ({ tripId }: BookedRide) => tripId,
  getLogSource: () => LogSource.TAXI,
  request: async ({ tripId }) => {
    const answer = await cancelTaxiTrip(tripId);
    deleteTimestampOfLastTrip();
    if (!answer.successfullyCancelled) events.TAXI_CANCEL_TRIP_FAILED();
    return answer;
  },
  isAccepted: ({ successfullyCancelled }) => successfullyCancelled,
  isCancelled: async ({ tripId }) => isTripCancledState((await fetchTaxiTripDetails(tripId)).status),
  onCancelled: (ride) => {
    if (ride.isInGoodTime) events.TAXI_CANCEL_BOOKING();
    events.TAXI_CANCEL_TRIP_SUCCESS();
    deleteTimestampOfLastTrip();
    removeActiveTaxiTrip(ride.tripId);
    forceReloadActiveTrips();
  },
  // Short, so that a retry can follow soon: a car is on its way, and cancelling twice does no harm.
  longestWork: 15_000,
});
