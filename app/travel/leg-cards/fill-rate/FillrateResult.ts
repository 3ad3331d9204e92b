import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';

const { array, number, object, string } = JsonDecoder;

const CarriageDecoder = object({ fillrate: number, position: number }, 'FillrateResultCarriagesDecoder');

const VehicleSetDecoder = object(
  { fillrate: number, position: number, carriages: array(CarriageDecoder, 'FillrateResultCarriage') },
  'VehicleSetDecoder',
);

export const FillrateResultDecoder = object(
  {
    date: string,
    fillrate: number,
    nsrStopPlaceId: string,
    trainNumber: string,
    vehicleSets: array(VehicleSetDecoder, ''),
  },
  'FillrateResultDecoder',
);

export const FillrateResponseDecoder = object(
  { results: array(FillrateResultDecoder, 'FillrateResultDecoder') },
  'FillrateResultDecoder',
);

/** How full one train usually is when it leaves one stop. Each `fillrate` is a `FillrateLevel`. */
export type FillrateResult = DecodedValue<typeof FillrateResultDecoder>;
export type FillrateResponse = DecodedValue<typeof FillrateResponseDecoder>;
export type VehicleSet = DecodedValue<typeof VehicleSetDecoder>;
export type FillrateCarriage = DecodedValue<typeof CarriageDecoder>;

/** Highest position first. The front of the train, at 1, is drawn last. */
export const compareByPositionDescending = (one: { position: number }, other: { position: number }): number =>
  other.position - one.position;
