import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { CurrencyAmountWithoutTaxDecoder } from '../../core/formatting/Currency';
import { LegModeDecoder } from '../legs/LegMode';
import { LineDecoder, OperatorDecoder } from '../legs/Line';
import { ExternalReferenceDecoder } from '../legs/StopPlace';
import { PlaceSelectionDecoder } from './PlaceSelection';

export const LegMessageType = { INFO: 'INFO', IMPORTANT: 'IMPORTANT', CRITICAL: 'CRITICAL' } as const;

const { array, boolean, enumeration, number, object, optional, string } = JsonDecoder;

export const InfoMessageDecoder = object(
  {
    content: string,
    title: optional(string),
    messageType: enumeration(LegMessageType, 'LegMessageTypeDecoder'),
  },
  'InfoMessageDecoder',
);

export type InfoMessage = DecodedValue<typeof InfoMessageDecoder>;

const references = array(ExternalReferenceDecoder, 'ExternalReferencesDecoder');

export const LegMetadataDecoder = object(
  {
    from: string,
    to: string,
    fromExternalReferences: references,
    toExternalReferences: references,
    departureScheduled: string,
    departureRealtime: optional(string),
    arrivalScheduled: string,
    arrivalRealtime: optional(string),
    operator: OperatorDecoder,
    mode: LegModeDecoder,
    line: LineDecoder,
    infoMessages: optional(array(InfoMessageDecoder, 'InfoMessagesDecoder')),
  },
  'LegMetadataDecoder',
);

export type LegMetadata = DecodedValue<typeof LegMetadataDecoder>;

const AccommodationSelectionDecoder = object(
  {
    type: string,
    name: optional(string),
    availableTypes: array(object({ type: string, name: string }, 'AvailableTypeDecoder'), 'AvailableTypesDecoder'),
    selectedType: optional(string),
    optional: optional(boolean),
  },
  'AccommodationSelectionDecoder',
);

/** The last three members are only set for places on a booked leg. */
export const AccommodationOnLegDecoder = object(
  {
    accommodationType: string,
    name: string,
    description: optional(string),
    descriptionLong: optional(string),
    price: optional(CurrencyAmountWithoutTaxDecoder),
    soldOut: optional(boolean),
    limit: optional(object({ minimum: number, maximum: number }, 'LimitDecoder')),
    seatMap: optional(boolean),
    availablePlaceSelections: optional(array(PlaceSelectionDecoder, 'PlaceSelectionsDecoder')),
    seatChoosing: optional(object({ seatMapAvailable: boolean }, 'SeatChoosingDecoder')),
    selectedQuantity: optional(number),
    selections: optional(array(AccommodationSelectionDecoder, 'SelectionsDecoder')),
  },
  'AccommodationOnLegDecoder',
);

/** A kind of place on a leg: a seat class, a bed, a place for a bicycle. */
export type AccommodationOnLeg = DecodedValue<typeof AccommodationOnLegDecoder>;

export const LegInGroupDecoder = object(
  {
    legId: string,
    legMetadata: LegMetadataDecoder,
    availableAccommodations: array(AccommodationOnLegDecoder, 'AvailableAccommodationsDecoder'),
  },
  'LegInGroupDecoder',
);

export type LegInGroup = DecodedValue<typeof LegInGroupDecoder>;
