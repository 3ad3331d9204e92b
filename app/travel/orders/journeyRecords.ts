import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { CurrencyAmountWithoutTaxDecoder } from '../../core/formatting/Currency';
import { OriginalItineraryDecoder, OriginalLegDecoder } from '../legs/OriginalItinerary';
import { AccommodationOnLegDecoder } from '../offers/LegInGroup';
import { BookedPriceConfigurationDecoder } from '../offers/SegmentOffers';
import { AddonTypeDecoder } from '../passengers/AddonType';

export const LegAddonType = {
  BIKE: 'BIKE',
  COMFORT_PACKAGE: 'COMFORT_PACKAGE',
  EXTRA_LUGGAGE: 'EXTRA_LUGGAGE',
  SPECIAL_LUGGAGE: 'SPECIAL_LUGGAGE',
  VOICE_OF_NORWAY_AUDIOBOOK: 'VOICE_OF_NORWAY_AUDIOBOOK',
  WATER: 'WATER',
} as const;

export type LegAddonType = (typeof LegAddonType)[keyof typeof LegAddonType];

/** Any other status means that the add-on is available. */
export const LegAddonStatus = { UNAVAILABLE: 'UNAVAILABLE', SOLD_OUT: 'SOLD_OUT' } as const;

const { array, isExactly, nullable, number, object, oneOf, optional, string } = JsonDecoder;

const text = optional(string);
const textOrNumber = optional(oneOf([string, number], 'TextOrNumberDecoder'));

const SeatDecoder = object(
  {
    type: oneOf([isExactly('TRAIN'), isExactly('BUS')], 'SeatTypeDecoder'),
    carNumber: textOrNumber,
    seatNumber: textOrNumber,
    seatFloorNumber: textOrNumber,
    /** "BIKE" is a place for a bicycle. */
    accommodationType: text,
    price: optional(number),
  },
  'SeatDecoder',
);

/** A reserved place. */
export type BookedSeat = DecodedValue<typeof SeatDecoder>;

export const isTrainSeat = ({ type }: BookedSeat): boolean => type === 'TRAIN';
export const isBusSeat = ({ type }: BookedSeat): boolean => type === 'BUS';

const price = optional(CurrencyAmountWithoutTaxDecoder);

const AvailableLegAddonDecoder = object(
  {
    id: string,
    name: string,
    price,
    /** Null is no limit. */
    limit: optional(number),
    description: text,
    type: string,
    status: text,
  },
  'AvailableLegAddonDecoder',
);

export type AvailableLegAddon = DecodedValue<typeof AvailableLegAddonDecoder>;

export const canHaveAddon = ({ status }: Pick<AvailableLegAddon, 'status'>): boolean =>
  status !== LegAddonStatus.UNAVAILABLE && status !== LegAddonStatus.SOLD_OUT;

const SelectedLegAddonDecoder = object({ id: string, name: text, price, quantity: number }, 'SelectedLegAddonDecoder');

export type SelectedLegAddon = DecodedValue<typeof SelectedLegAddonDecoder>;

const BookedLegDecoder = object(
  {
    id: string,
    originalLeg: OriginalLegDecoder,
    availableAccommodations: array(AccommodationOnLegDecoder, 'AvailableAccommodationsDecoder'),
    selectedAccommodation: nullable(AccommodationOnLegDecoder),
    seats: array(SeatDecoder, 'SeatsDecoder'),
    availableLegAddons: array(AvailableLegAddonDecoder, 'AvailableLegAddonsDecoder'),
    selectedLegAddons: array(SelectedLegAddonDecoder, 'SelectedLegAddonsDecoder'),
  },
  'BookedLegDecoder',
);

export type BookedLeg = DecodedValue<typeof BookedLegDecoder>;

const BookedSegmentDecoder = object(
  {
    id: string,
    priceConfiguration: BookedPriceConfigurationDecoder,
    legs: array(BookedLegDecoder, 'BookedLegsDecoder'),
    addons: array(object({ type: AddonTypeDecoder, numberToBuy: number }, 'AddonDecoder'), 'AddonsDecoder'),
  },
  'BookedSegmentDecoder',
);

export type BookedSegment = DecodedValue<typeof BookedSegmentDecoder>;

export const JourneysDecoder = object(
  {
    id: string,
    originalItinerary: OriginalItineraryDecoder,
    segments: array(BookedSegmentDecoder, 'BookedSegmentsDecoder'),
  },
  'JourneysDecoder',
);

/** One direction of a bought journey. */
export type Journeys = DecodedValue<typeof JourneysDecoder>;
