import type { Location } from '../../legs/Location';

const EARTH_RADIUS = 6371;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** The distance along the earth's surface, in kilometres. */
export function calculateDistance(a: Location, b: Location): number {
  const sinLatitude = Math.sin(toRadians(b.latitude - a.latitude) / 2);
  const sinLongitude = Math.sin(toRadians(b.longitude - a.longitude) / 2);
  const h =
    sinLatitude * sinLatitude +
    Math.cos(toRadians(a.latitude)) * Math.cos(toRadians(b.latitude)) * sinLongitude * sinLongitude;
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(h), Math.sqrt(1 - h));
}
