import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

export const OptionType = {
  PLACEMENT_ORIENTATION: 'PLACEMENT_ORIENTATION',
  PLACEMENT_ORIENTATION_SLEEP: 'PLACEMENT_ORIENTATION_SLEEP',
  COMPARTMENT_TYPE: 'COMPARTMENT_TYPE',
  PLACEMENT_CHARACTERISTIC: 'PLACEMENT_CHARACTERISTIC',
} as const;

export const PlacePropertyType = {
  UNSPECIFIED_SEATING: 'UNSPECIFIED_SEATING',
  WITH_ANIMALS: 'WITH_ANIMALS',
  AISLE: 'AISLE',
  WINDOW: 'WINDOW',
  MIDDLE_SEAT: 'MIDDLE_SEAT',
  TABLE: 'TABLE',
  EASY_ACCESS: 'EASY_ACCESS',
  WHEELCHAIR: 'WHEELCHAIR',
  NEAR_WHEELCHAIR: 'NEAR_WHEELCHAIR',
  DOUBLE_SWC: 'DOUBLE_SWC',
  SINGLE_SWC: 'SINGLE_SWC',
  LADIES: 'LADIES',
  MEN: 'MEN',
  LOWER_BED: 'LOWER_BED',
  MIDDLE_BED: 'MIDDLE_BED',
  UPPER_BED: 'UPPER_BED',
} as const;

const { array, boolean, enumeration, object, string } = JsonDecoder;

export const PlacePropertyDecoder = object(
  { type: enumeration(PlacePropertyType, 'PlacePropertyTypeDecoder'), name: string },
  'PlacePropertyDecoder',
);

export type PlaceProperty = DecodedValue<typeof PlacePropertyDecoder>;

export const PlaceSelectionDecoder = object(
  {
    type: enumeration(OptionType, 'OptionTypeDecoder'),
    name: string,
    selectedPlace: PlacePropertyDecoder,
    availablePlaces: array(PlacePropertyDecoder, 'AvailablePlacesDecoder'),
    optional: boolean,
  },
  'PlaceSelectionDecoder',
);

/** Something that the traveller may choose about a place, such as window or aisle. */
export type PlaceSelection = DecodedValue<typeof PlaceSelectionDecoder>;
