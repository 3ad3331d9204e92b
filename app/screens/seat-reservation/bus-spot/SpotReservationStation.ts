import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { LocationDecoder } from '../../../travel/legs/Location';

const { array, object, string } = JsonDecoder;

const StationDecoder = object({ id: string, name: string, location: LocationDecoder, type: string }, 'StationDecoder');

export const SpotStationListDecoder = array(StationDecoder, 'StationListDecoder');

export type SpotReservationStation = DecodedValue<typeof StationDecoder>;
