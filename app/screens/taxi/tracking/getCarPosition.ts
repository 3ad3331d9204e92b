import type { Coordinate } from '../../../platform/map/mapTypes';
import type { TaxiTripStatus } from '../../../travel/taxi/taxiTrip';

/** The backend reports an unknown position as 0, 0. */
export function getCarPosition(trip: TaxiTripStatus | undefined): Coordinate | undefined {
  const { latitude, longitude } = trip?.trackingStatus ?? {};
  return latitude && longitude ? { latitude, longitude } : undefined;
}
