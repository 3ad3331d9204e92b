/*
 * Decodes the status text of a vehicle, with its indicator colour and a status from a fixed set.
 */
import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

export const VehiclePositionStatus = {
  NOT_STARTED: 'NOT_STARTED',
  DELAYED: 'DELAYED',
  ON_TIME: 'ON_TIME',
  REACHED: 'REACHED',
  CANCELLED: 'CANCELLED',
} as const;

/**
 * The union of the values above, so a status added there is accepted here and by the decoder.
 */
export type VehiclePositionStatus = (typeof VehiclePositionStatus)[keyof typeof VehiclePositionStatus];

/**
 * An unknown or absent status falls back to NOT_STARTED, but a message or colour that isn't a
 * string makes the whole decoding fail.
 */
export const VehiclePositionStatusMessageDecoder = JsonDecoder.object(
  {
    message: JsonDecoder.string,
    indicatorColor: JsonDecoder.string,
    status: JsonDecoder.failover<VehiclePositionStatus>(
      VehiclePositionStatus.NOT_STARTED,
      JsonDecoder.enumeration(VehiclePositionStatus, 'VehiclePositionStatusDecoder'),
    ),
  },
  'VehiclePositionStatusMessageDecoder',
);

/** A vehicle's current position as one line of text. */
export type VehiclePositionStatusMessage = DecodedValue<typeof VehiclePositionStatusMessageDecoder>;
