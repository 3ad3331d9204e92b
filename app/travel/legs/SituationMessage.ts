import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { SituationMessageSeverity } from './SituationMessageSeverity';

export const SituationMessageDecoder = JsonDecoder.object(
  {
    title: JsonDecoder.optional(JsonDecoder.string),
    description: JsonDecoder.string,
    advice: JsonDecoder.optional(JsonDecoder.string),
    validityStartTime: JsonDecoder.optional(JsonDecoder.string),
    validityEndTime: JsonDecoder.optional(JsonDecoder.string),
    severity: JsonDecoder.failover<SituationMessageSeverity>(
      SituationMessageSeverity.WARN,
      JsonDecoder.enumeration(SituationMessageSeverity, 'SituationMessageSeverityDecoder'),
    ),
  },
  'SituationMessageDecoder',
);

export type SituationMessage = DecodedValue<typeof SituationMessageDecoder>;

export const findHighestSeverity = (messages: Pick<SituationMessage, 'severity'>[]) =>
  [SituationMessageSeverity.WARN, SituationMessageSeverity.INFO].find((level) =>
    messages.some(({ severity }) => severity === level),
  );
