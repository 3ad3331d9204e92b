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

/** How a leg is shown: a submode says more than the mode. */
export const getModeOrSubmode = <Mode extends string>(mode: Mode, submode?: Submode) =>
  submode && submode !== Submode.NONE ? submode : mode;
