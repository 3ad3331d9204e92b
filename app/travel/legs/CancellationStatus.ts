import { JsonDecoder } from '../../core/decoding/JsonDecoder';

export const CancellationStatus = {
  FULLY_CANCELLED: 'FULLY_CANCELLED',
  PARTIALLY_CANCELLED: 'PARTIALLY_CANCELLED',
  NOT_CANCELLED: 'NOT_CANCELLED',
} as const;

export type CancellationStatus = (typeof CancellationStatus)[keyof typeof CancellationStatus];

export const CancellationStatusDecoder = JsonDecoder.failover<CancellationStatus>(
  CancellationStatus.NOT_CANCELLED,
  JsonDecoder.enumeration(CancellationStatus, 'CancellationStatusDecoder'),
);

export const isPartiallyOrFullyCancelled = (status: CancellationStatus) =>
  status === CancellationStatus.PARTIALLY_CANCELLED || status === CancellationStatus.FULLY_CANCELLED;
