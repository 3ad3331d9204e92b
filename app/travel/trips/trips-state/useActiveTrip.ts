import type { Trip } from '../trip';
import { useActiveTrips } from './activeTrips';

/** The trip as the traveller holds it now. The way there and the way back are trips of one order. */
export function useActiveTrip(shown: Pick<Trip, 'orderId' | 'itinerary'>): Trip | undefined {
  const activeTrips = useActiveTrips();
  const trips = activeTrips.state === 'hasValue' ? activeTrips.contents.trips : [];
  return trips.find(({ orderId, itinerary }) => orderId === shown.orderId && itinerary?.id === shown.itinerary?.id);
}
