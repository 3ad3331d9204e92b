import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/itineraryEndpoints';
import { ServiceJourneyStopDecoder } from '../../../travel/legs/ServiceJourney';
import { VehiclePositionStatusMessageDecoder } from '../../../travel/legs/VehiclePositionStatusMessage';

const ServiceJourneyResponseDecoder = JsonDecoder.object(
  {
    id: JsonDecoder.string,
    stops: JsonDecoder.array(ServiceJourneyStopDecoder, 'ServiceJourneyStopListDecoder'),
    vehiclePositionStatusMessage: JsonDecoder.optional(VehiclePositionStatusMessageDecoder),
  },
  'ServiceJourneyResponseDecoder',
);

export type ServiceJourneyAnswer = DecodedValue<typeof ServiceJourneyResponseDecoder>;

/** All stops of one run of a vehicle, and its current position. */
export async function fetchServiceJourney(serviceJourneyId: string, date: string): Promise<ServiceJourneyAnswer> {
  const json = await baseFetch(endpoints.serviceJourney(), {
    method: 'POST',
    headers: { Accept: 'application/json' },
    body: JSON.stringify({ serviceJourneyId, date }),
  });
  return ServiceJourneyResponseDecoder.decodeToPromise(json);
}
