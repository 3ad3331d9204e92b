import { type DecodedValue, type Decoder, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';

export const MessageType = {
  INFO: 'INFO',
  INFOv2: 'INFOv2',
  IMPORTANT: 'IMPORTANT',
  CRITICAL: 'CRITICAL',
  ALTERNATIVE_TRANSPORT: 'ALTERNATIVE_TRANSPORT',
} as const;

export type MessageType = (typeof MessageType)[keyof typeof MessageType];

const { INFOv2: _onlyOfPlannerMessages, ...DeviationMessageType } = MessageType;

export type DeviationMessageType = (typeof DeviationMessageType)[keyof typeof DeviationMessageType];

const { failover, object, optional, string } = JsonDecoder;

const MessageTypeDecoder = failover<MessageType>(
  MessageType.INFO,
  JsonDecoder.enumeration(MessageType, 'MessageTypeDecoder'),
);

const TravelPlannerMessageDecoder = object(
  { title: string, description: string, type: MessageTypeDecoder, lastUpdated: optional(string) },
  'TravelPlannerMessageDecoder',
);

/** A notice about a search or one of its journeys. */
export type TravelPlannerMessage = DecodedValue<typeof TravelPlannerMessageDecoder>;

export const TravelPlannerDeviationMessageDecoder = object(
  {
    title: string,
    description: string,
    type: failover<DeviationMessageType>(
      MessageType.INFO,
      JsonDecoder.enumeration(DeviationMessageType, 'DeviationMessageTypeDecoder'),
    ),
    validTo: string,
  },
  'TravelPlannerDeviationMessageDecoder',
);

export type TravelPlannerDeviationMessage = DecodedValue<typeof TravelPlannerDeviationMessageDecoder>;

export const ItineraryTagDecoder = object({ text: string, type: MessageTypeDecoder }, 'ItineraryTagDecoder');

export type ItineraryTag = DecodedValue<typeof ItineraryTagDecoder>;

/** Invalid messages are left out, so that they never make an answer fail. */
const forgiving = <Value>(decoder: Decoder<Value>, name: string) => failover([], lenientArray(decoder, name));

export const TravelPlannerMessagesDecoder = forgiving(TravelPlannerMessageDecoder, 'TravelPlannerMessagesDecoder');
export const TravelPlannerDeviationMessagesDecoder = forgiving(
  TravelPlannerDeviationMessageDecoder,
  'TravelPlannerDeviationMessagesDecoder',
);
