import { type Decoder, JsonDecoder } from '../../core/decoding/JsonDecoder';
import {
  AirplaneLegDecoder,
  BikeLegDecoder,
  BusLegDecoder,
  type Leg,
  MetroLegDecoder,
  TrainLegDecoder,
  TramLegDecoder,
  TransferLegDecoder,
  UnknownLegDecoder,
  WalkLegDecoder,
  WaterLegDecoder,
} from './Leg';

const decoders = new Map<string, Decoder<Leg>>([
  ['BUS', BusLegDecoder],
  ['METRO', MetroLegDecoder],
  ['TRAIN', TrainLegDecoder],
  ['TRAM', TramLegDecoder],
  ['WATER', WaterLegDecoder],
  ['AIRPLANE', AirplaneLegDecoder],
  ['TRANSFER', TransferLegDecoder],
  ['WALK', WalkLegDecoder],
  ['BIKE', BikeLegDecoder],
]);

/** Decodes a leg of any kind: its mode decides which other members it has. */
export const LegDecoder: Decoder<Leg> = JsonDecoder.object({ mode: JsonDecoder.string }, 'BaseLegModeDecoder').chain(
  ({ mode }) => decoders.get(mode) ?? UnknownLegDecoder,
);
