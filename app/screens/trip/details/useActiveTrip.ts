import type { ItineraryTrip, Trip } from '../../../travel/trips/trip';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';

/** The trip as the traveller holds it now. The way there and the way back are trips of one order. */
export function useActiveTrip(shown: ItineraryTrip): Trip | undefined {
  const activeTrips = useActiveTrips();
  const trips = activeTrips.state === 'hasValue' ? activeTrips.contents.trips : [];
  return trips.find(({ orderId, itinerary }) => orderId === shown.orderId && itinerary?.id === shown.itinerary.id);
}
