import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { LogSource } from '../../core/logging/LogSource';

/** The regional companies whose zone tickets the app sells. */
export const LocalOperatorInBooking = {
  VOVAV: 'VOVAV',
  SKYSS: 'SKYSS',
  BRAKAR: 'BRAKAR',
  VESTFOLD_OG_TELEMARK: 'VESTFOLD_OG_TELEMARK',
  KOLUMBUS: 'KOLUMBUS',
  OSTFOLD: 'OSTFOLD',
  FARTE: 'FARTE',
  VESTFOLD: 'VESTFOLD',
} as const;

export type LocalOperatorInBooking = (typeof LocalOperatorInBooking)[keyof typeof LocalOperatorInBooking];

const { array, enumeration, object, optional, string } = JsonDecoder;

export const LocalOperatorInBookingDecoder = enumeration<LocalOperatorInBooking>(
  LocalOperatorInBooking,
  'LocalOperatorInBookingDecoder',
);

export const LocalOperatorDecoder = object(
  {
    id: LocalOperatorInBookingDecoder,
    name: string,
    /** The short line beside the logo. */
    description: string,
    longDescription: optional(string),
    infoMessage: optional(string),
    /** Such as "BUS"; the app passes over those that it can't draw. */
    modes: optional(array(string, 'ModesDecoder')),
  },
  'LocalOperatorDecoder',
);

export type LocalOperator = DecodedValue<typeof LocalOperatorDecoder>;

/** An operator that this version doesn't know is left out; the others still sell. */
export const ZoneTicketLocalOperatorsDecoder = object(
  {
    operatorSelectionInfoMessage: optional(string),
    operators: lenientArray(LocalOperatorDecoder, 'LocalOperatorsDecoder', LogSource.ZONE_TICKET),
  },
  'ZoneTicketLocalOperatorsDecoder',
);
