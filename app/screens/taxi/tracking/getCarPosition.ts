import type { Coordinate } from '../../../platform/map/mapTypes';
import type { TaxiTripStatus } from '../../../travel/taxi/taxiTrip';

/** A car without a known place is said to be at 0. */
export function getCarPosition(trip: TaxiTripStatus | undefined): Coordinate | undefined {
  const { latitude, longitude } = trip?.trackingStatus ?? {};
  return latitude && longitude ? { latitude, longitude } : undefined;
}
