import { JsonDecoder } from '../../core/decoding/JsonDecoder';

/** Limits a search for places to an operator or product. */
export const OperatorFilter = {
  ALL: 'ALL',
  GENERIC_TRAIN_NORWAY: 'GENERIC_TRAIN_NORWAY',
  TRAIN_SWEDEN_SEASON_TICKETS: 'TRAIN_SWEDEN_SEASON_TICKETS',
  GENERIC_BUS_NORWAY: 'GENERIC_BUS_NORWAY',
  VOVAV: 'VOVAV',
  BRAKAR: 'BRAKAR',
  VESTFOLD_OG_TELEMARK: 'VESTFOLD_OG_TELEMARK',
  VESTFOLD: 'VESTFOLD',
  FARTE: 'FARTE',
  SKYSS_ZONE_TICKETS: 'SKYSS_ZONE_TICKETS',
  SKYSS_SEASON_TICKETS: 'SKYSS_SEASON_TICKETS',
  KOLUMBUS: 'KOLUMBUS',
  OSTFOLD: 'OSTFOLD',
  TRAIN_SWEDEN_FLEX_TICKETS: 'TRAIN_SWEDEN_FLEX_TICKETS',
  NORWAY: 'NORWAY',
} as const;

export type OperatorFilter = (typeof OperatorFilter)[keyof typeof OperatorFilter];

export const OperatorFilterDecoder = JsonDecoder.enumeration<OperatorFilter>(OperatorFilter, 'OperatorFilterDecoder');
