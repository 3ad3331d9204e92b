import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { LogSource } from '../../core/logging/LogSource';

/** The operators whose season tickets the app treats differently. Products may name others. */
export const SeasonTicketOperatorInBooking = {
  VOVAV: 'VOVAV',
  SKYSS: 'SKYSS',
  BRAKAR: 'BRAKAR',
  KOLUMBUS: 'KOLUMBUS',
  OSTFOLD: 'OSTFOLD',
  TRAIN_NORWAY: 'TRAIN_NORWAY',
  TRAIN_SWEDEN: 'TRAIN_SWEDEN',
  TAVO_BUSS: 'TAVO_BUSS',
  FLEX_SWEDEN: 'FLEX_SWEDEN',
} as const;

export type SeasonTicketOperatorInBooking =
  (typeof SeasonTicketOperatorInBooking)[keyof typeof SeasonTicketOperatorInBooking];

const { array, object, optional, string } = JsonDecoder;

export const SeasonTicketOperatorDecoder = object(
  {
    /** Usually a `SeasonTicketOperatorInBooking`; products also have combinations such as "TAVO_VKT". */
    id: string,
    name: string,
    description: string,
    longDescription: optional(string),
    modes: optional(array(string, 'ModesDecoder')),
  },
  'SeasonTicketOperatorDecoder',
);

export type SeasonTicketOperator = DecodedValue<typeof SeasonTicketOperatorDecoder>;

export const SeasonTicketOperatorsDecoder = lenientArray(
  SeasonTicketOperatorDecoder,
  'SeasonTicketOperatorsDecoder',
  LogSource.SEASON_TICKET,
);
