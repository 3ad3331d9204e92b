import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

export const SegmentBookingStatusType = {
  NOT_BOOKABLE: 'NOT_BOOKABLE',
  BOOKABLE: 'BOOKABLE',
  BUY_ON_BOARD: 'BUY_ON_BOARD',
  BOOKABLE_ON_EXTERNAL_SITE: 'BOOKABLE_ON_EXTERNAL_SITE',
  BOOKABLE_WITH_SWEDISH_REGION: 'BOOKABLE_WITH_SWEDISH_REGION',
  BOOKABLE_WITH_NORWEGIAN_REGION: 'BOOKABLE_WITH_NORWEGIAN_REGION',
  FULLY_BOOKABLE_FLEX_TICKET: 'FULLY_BOOKABLE_FLEX_TICKET',
  NOT_BOOKABLE_FLEX_TICKET: 'NOT_BOOKABLE_FLEX_TICKET',
} as const;

export type SegmentBookingStatusType = (typeof SegmentBookingStatusType)[keyof typeof SegmentBookingStatusType];

/** The kind of message box that shows the status. */
export const SegmentMessageType = {
  INFO: 'INFO',
  IMPORTANT_MESSAGE: 'IMPORTANT_MESSAGE',
  ERROR: 'ERROR',
  CRITICAL: 'CRITICAL',
} as const;

export const SegmentBookingStatusTypeDecoder = JsonDecoder.enumeration(
  SegmentBookingStatusType,
  'SegmentBookingStatusTypeDecoder',
);
export const SegmentMessageTypeDecoder = JsonDecoder.enumeration(SegmentMessageType, 'SegmentMessageTypeDecoder');

export const SegmentBookingStatusDecoder = JsonDecoder.object(
  {
    type: SegmentBookingStatusTypeDecoder,
    summary: JsonDecoder.optional(JsonDecoder.string),
    description: JsonDecoder.optional(JsonDecoder.string),
    messageType: SegmentMessageTypeDecoder,
  },
  'SegmentBookingStatusDecoder',
);

/** Whether one segment of a journey can be bought. */
export type SegmentBookingStatus = DecodedValue<typeof SegmentBookingStatusDecoder>;

export const isNonBookable = (type: SegmentBookingStatusType): boolean =>
  type === SegmentBookingStatusType.NOT_BOOKABLE;
