import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { LocationDecoder } from '../legs/Location';

const { array, boolean, isExactly, object, optional, string } = JsonDecoder;

const AdministrativePlaceDecoder = object(
  { municipalityName: optional(string), countryName: optional(string), countyName: optional(string) },
  'AdministrativePlaceDecoder',
);

const LocalOperatorZoneDecoder = object(
  {
    type: isExactly('ZONE'),
    id: string,
    name: string,
    isCurrentLocation: optional(boolean),
    showChooseStopString: optional(boolean),
  },
  'LocalOperatorZoneDecoder',
);

const StationDecoder = object(
  {
    id: string,
    name: string,
    code: optional(string),
    country: optional(string),
    location: LocationDecoder,
    aliases: array(string, 'AliasesDecoder'),
    message: string,
    active: boolean,
    priority: boolean,
    type: string,
    administrativePlace: AdministrativePlaceDecoder,
    nsrCode: optional(string),
    zones: optional(array(LocalOperatorZoneDecoder, 'LocalOperatorZonesDecoder')),
  },
  'StationDecoder',
);

export const StationListDecoder = array(StationDecoder, 'StationListDecoder');

/** A station or stop in Norway. */
export type SearchStation = DecodedValue<typeof StationDecoder>;

/** The fields that are kept of a chosen station. */
export type ChosenStation = Pick<SearchStation, 'nsrCode' | 'name'>;
