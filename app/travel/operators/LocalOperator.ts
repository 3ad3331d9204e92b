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
    /** For example "BUS". Modes without an icon are ignored. */
    modes: optional(array(string, 'ModesDecoder')),
  },
  'LocalOperatorDecoder',
);

export type LocalOperator = DecodedValue<typeof LocalOperatorDecoder>;

/** Leaves out unknown operators, so that the others can still be sold. */
export const ZoneTicketLocalOperatorsDecoder = object(
  {
    operatorSelectionInfoMessage: optional(string),
    operators: lenientArray(LocalOperatorDecoder, 'LocalOperatorsDecoder', LogSource.ZONE_TICKET),
  },
  'ZoneTicketLocalOperatorsDecoder',
);
