import { JsonDecoder } from '../../core/decoding/JsonDecoder';

/** What makes an itinerary stand out among the others. */
export const ValueTag = {
  CHEAPEST: 'CHEAPEST',
  FASTEST: 'FASTEST',
  DIRECT: 'DIRECT',
  NIGHT_TRAIN: 'NIGHT_TRAIN',
  SPECIAL_OFFER: 'SPECIAL_OFFER',
  TAVO_BUS_SPECIAL_OFFER: 'TAVO_BUS_SPECIAL_OFFER',
  TAVO_TRAIN_SPECIAL_OFFER: 'TAVO_TRAIN_SPECIAL_OFFER',
  TAVO_TRAIN_FAMILY_DISCOUNT: 'TAVO_TRAIN_FAMILY_DISCOUNT',
  IMS_NDS_PROMOTION_CODE: 'IMS_NDS_PROMOTION_CODE',
  IMS_NDS_CORPORATE_CODE: 'IMS_NDS_CORPORATE_CODE',
} as const;

export type ValueTag = (typeof ValueTag)[keyof typeof ValueTag];

/** Tags that the app doesn't know become null. */
export const ValueTagDecoder = JsonDecoder.failover(null, JsonDecoder.enumeration(ValueTag, 'ValueTagDecoder'));
