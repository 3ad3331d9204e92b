import { JsonDecoder } from '../../core/decoding/JsonDecoder';

/** The sales systems that can hold an order. */
export const DistributionSource = { ENTUR: 'ENTUR', TURNIT: 'TURNIT', SILVER_RAIL: 'SILVER_RAIL' } as const;
export type DistributionSource = (typeof DistributionSource)[keyof typeof DistributionSource];

export const DistributionSourceDecoder = JsonDecoder.enumeration(DistributionSource, 'DistributionSourceDecoder');
