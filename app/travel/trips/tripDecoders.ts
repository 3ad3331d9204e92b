import { type Decoder, err, JsonDecoder, type Result } from '../../core/decoding/JsonDecoder';
import { notNull } from '../../core/decoding/objects';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { ItineraryTripDecoder, SeasonOrZoneTripDecoder, type Trip } from './trip';

const NEITHER = 'Both itinerary and seasonAndZoneTicketInformation missing from trip.';

/** A record that holds an itinerary is a journey, whatever else it holds. */
function decodeTrip(input: unknown): Result<Omit<Trip, 'type'>> {
  const record = (typeof input === 'object' && input !== null ? input : {}) as Record<string, unknown>;
  if (notNull(record.itinerary)) return ItineraryTripDecoder.decode(input);
  if (notNull(record.seasonAndZoneTicketInformation)) return SeasonOrZoneTripDecoder.decode(input);
  return err(NEITHER);
}

/** Logs errors itself, so that lists can leave the record out. */
const FormDecoder = JsonDecoder.Decoder((input) => {
  const result = decodeTrip(input);
  if (!result.isOk) remoteLogger.error(LogSource.TICKETS, result.error);
  return result;
});

export const TripDecoder: Decoder<Trip> = FormDecoder.map((trip) => ({ ...trip, type: 'trip' }) as Trip);

export const PreviewPickupCodeResultDecoder = JsonDecoder.object({ trip: TripDecoder }, 'PreviewPickupCodeResult');

/** An empty answer means success: the request fails if the code can't be used. */
export const PickupCodeUsageResultDecoder = JsonDecoder.object({}, 'PickupCodeUsageResult');
