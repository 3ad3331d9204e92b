import type { Coordinate } from '../../../platform/map/mapTypes';

/** Decodes a path in the common polyline format: steps of 1/100000 degree, with five bits per character. */
export function decodePolylines(encoded: string): Coordinate[] {
  const coordinates: Coordinate[] = [];
  let position = 0;
  const readStep = () => {
    let [value, shift, group] = [0, 0, 0];
    do {
      // A truncated path ends the last value.
      group = position < encoded.length ? encoded.charCodeAt(position) - 63 : 0;
      position += 1;
      value |= (group & 0x1f) << shift;
      shift += 5;
    } while (group >= 0x20);
    return value & 1 ? -(value >> 1) - 1 : value >> 1;
  };
  let [latitude, longitude] = [0, 0];
  while (position < encoded.length) {
    latitude = (latitude + readStep()) | 0;
    longitude = (longitude + readStep()) | 0;
    coordinates.push({ latitude: latitude / 100_000, longitude: longitude / 100_000 });
  }
  return coordinates;
}
