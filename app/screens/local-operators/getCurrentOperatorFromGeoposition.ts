/*
 * Finds the local operator by sending the phone's position to the location service and decoding
 * its answer. Failures at each step reach the caller as a rejected promise.
 */
import { baseFetchGet } from '../../core/http/typedFetch';
import { urlPath } from '../../core/http/urlPath';
import { permissions } from '../../platform/permissions';
import { type OperatorFilter, OperatorFilterDecoder } from '../../travel/operators/operatorFilter';
import { getCurrentLocationOnceWithTimeout } from '../../travel/places/position/getCurrentLocationOnceWithTimeout';
import { LOCATION_SERVICE } from '../places/autosuggest/locationService';

const TIME_LIMIT = 3000;

/** The operator of local traffic at the phone's position. Throws without a position, but never asks for permission. */
export async function getCurrentOperatorFromGeoposition(): Promise<OperatorFilter | undefined> {
  // Only checks the permission, and does so before the position is requested.
  if ((await permissions.checkLocation()) !== 'granted') throw new Error('The position is not allowed');
  const { latitude, longitude } = (await getCurrentLocationOnceWithTimeout(TIME_LIMIT)).coords;
  // The coordinates form one value, latitude first: 59.9 and 10.7 become `59.9,10.7`.
  const url = urlPath`${LOCATION_SERVICE}/geolocation?position=${`${latitude},${longitude}`}`;
  return baseFetchGet(url, OperatorFilterDecoder);
}
