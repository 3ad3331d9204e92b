import { JsonDecoder } from '../../core/decoding/JsonDecoder';

export const Submode = {
  /** A bus that runs instead of a train. */
  RAIL_REPLACEMENT_BUS: 'RAIL_REPLACEMENT_BUS',
  NONE: 'NONE',
} as const;

export type Submode = (typeof Submode)[keyof typeof Submode];

export const SubmodeDecoder = JsonDecoder.failover<Submode>(
  Submode.NONE,
  JsonDecoder.enumeration(Submode, 'SubmodeDecoder'),
);
