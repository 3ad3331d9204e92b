import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { DurationDecoder } from '../../core/formatting/Duration';
import { CancellationStatusDecoder } from './CancellationStatus';
import { LegMode } from './LegMode';
import { AuthorityDecoder, LineDecoder, OperatorDecoder } from './Line';
import { ServiceJourneyDecoder, ShapeDecoder } from './ServiceJourney';
import { SituationMessageDecoder } from './SituationMessage';
import { ItineraryV2PlaceDecoder, StopPlaceDecoder } from './StopPlace';
import { SubmodeDecoder } from './Submode';
import { TrainFormationDecoder } from './TrainFormation';
import { TransferMessageDecoder } from './TransferMessage';
import { VehiclePositionStatusMessageDecoder } from './VehiclePositionStatusMessage';

const { array, combine, failover, isExactly, nullable, number, object, optional, string } = JsonDecoder;

export const BaseLegDecoder = object(
  {
    id: string,
    departureScheduled: string,
    arrivalScheduled: string,
    duration: DurationDecoder,
    shape: ShapeDecoder,
  },
  'BaseLegDecoder',
);

export const IntermediateStopDecoder = object(
  {
    departureScheduled: string,
    departureRealTime: optional(string),
    displayName: string,
    stopRuleMessage: optional(string),
    isCancelled: failover(false, JsonDecoder.boolean),
  },
  'IntermediateStopDecoder',
);

export const OnBoardServiceDecoder = object(
  { key: string, title: string, description: string },
  'OnBoardServiceDecoder',
);

export const PublicTransportBaseLegDecoder = combine(
  BaseLegDecoder,
  object(
    {
      intermediateStops: array(IntermediateStopDecoder, 'IntermediateStopsDecoder'),
      serviceJourney: optional(ServiceJourneyDecoder),
      departureRealTime: optional(string),
      arrivalRealTime: optional(string),
      branding: object({ name: string }, 'BrandingDecoder'),
      operator: OperatorDecoder,
      authority: optional(AuthorityDecoder),
      line: LineDecoder,
      from: StopPlaceDecoder,
      to: StopPlaceDecoder,
      vehiclePositionStatusMessage: optional(VehiclePositionStatusMessageDecoder),
      situationMessages: array(SituationMessageDecoder, 'SituationMessagesDecoder'),
      onBoardServices: array(OnBoardServiceDecoder, 'OnBoardServicesDecoder'),
      submode: SubmodeDecoder,
      cancellationStatus: CancellationStatusDecoder,
    },
    'PublicTransportBaseLegDecoder',
  ),
);

const rideOf = <const Mode extends LegMode>(mode: Mode, name: string) =>
  combine(PublicTransportBaseLegDecoder, object({ mode: isExactly(mode) }, name));

export const BusLegDecoder = rideOf(LegMode.BUS, 'BusLegDecoder');
export const MetroLegDecoder = rideOf(LegMode.METRO, 'MetroLegDecoder');
export const TramLegDecoder = rideOf(LegMode.TRAM, 'TramLegDecoder');
export const WaterLegDecoder = rideOf(LegMode.WATER, 'WaterLegDecoder');

export const TrainLegDecoder = combine(
  PublicTransportBaseLegDecoder,
  object(
    {
      mode: isExactly(LegMode.TRAIN),
      serviceJourney: ServiceJourneyDecoder,
      trainFormation: maybe(TrainFormationDecoder),
    },
    'TrainLegDecoder',
  ),
);

export const AirplaneLegDecoder = combine(
  BaseLegDecoder,
  object(
    {
      mode: isExactly(LegMode.AIRPLANE),
      operator: OperatorDecoder,
      from: ItineraryV2PlaceDecoder,
      to: ItineraryV2PlaceDecoder,
    },
    'AirplaneLegBaseDecoder',
  ),
);

export const TransferLegDecoder = combine(
  BaseLegDecoder,
  object(
    { mode: isExactly(LegMode.TRANSFER), transferMessage: optional(TransferMessageDecoder) },
    'TransferLegDecoder',
  ),
);

/** The members that walks and bike rides share. */
const ownWay = {
  from: ItineraryV2PlaceDecoder,
  to: ItineraryV2PlaceDecoder,
  distanceInMetres: nullable(number),
};

export const WalkLegDecoder = combine(
  BaseLegDecoder,
  object({ mode: isExactly(LegMode.WALK), ...ownWay }, 'WalkLegBaseDecoder'),
);

export const BikeLegDecoder = combine(
  BaseLegDecoder,
  object({ mode: isExactly(LegMode.BIKE), ...ownWay }, 'BikeLegDecoder'),
);

/** Keeps only the members that every leg has, as the app can't know the rest. */
export const UnknownLegDecoder = BaseLegDecoder.map(
  ({ id, departureScheduled, arrivalScheduled, duration, shape }) => ({
    id,
    departureScheduled,
    arrivalScheduled,
    duration,
    shape,
    mode: LegMode.UNKNOWN,
  }),
);

export type BaseLeg = DecodedValue<typeof BaseLegDecoder>;
export type IntermediateStop = DecodedValue<typeof IntermediateStopDecoder>;
export type OnBoardService = DecodedValue<typeof OnBoardServiceDecoder>;
export type PublicTransportBaseLeg = DecodedValue<typeof PublicTransportBaseLegDecoder>;
export type BusLeg = DecodedValue<typeof BusLegDecoder>;
export type MetroLeg = DecodedValue<typeof MetroLegDecoder>;
export type TramLeg = DecodedValue<typeof TramLegDecoder>;
export type WaterLeg = DecodedValue<typeof WaterLegDecoder>;
export type TrainLeg = DecodedValue<typeof TrainLegDecoder>;
export type AirplaneLeg = DecodedValue<typeof AirplaneLegDecoder>;
export type TransferLeg = DecodedValue<typeof TransferLegDecoder>;
export type WalkLeg = DecodedValue<typeof WalkLegDecoder>;
export type BikeLeg = DecodedValue<typeof BikeLegDecoder>;
export type UnknownLeg = DecodedValue<typeof UnknownLegDecoder>;
export type PublicTransportLeg = BusLeg | MetroLeg | TrainLeg | TramLeg | WaterLeg;
export type Leg = PublicTransportLeg | AirplaneLeg | TransferLeg | WalkLeg | BikeLeg | UnknownLeg;
