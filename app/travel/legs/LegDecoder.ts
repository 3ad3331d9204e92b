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

/** Any leg of an itinerary: its mode tells what else it holds. */
export const LegDecoder: Decoder<Leg> = JsonDecoder.object({ mode: JsonDecoder.string }, 'BaseLegModeDecoder').chain(
  ({ mode }) => decoders.get(mode) ?? UnknownLegDecoder,
);
