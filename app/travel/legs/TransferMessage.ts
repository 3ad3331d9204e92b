import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

export const TransferMessagSeverity = { INFO: 'INFO', WARN: 'WARN' } as const;

export type TransferMessagSeverity = (typeof TransferMessagSeverity)[keyof typeof TransferMessagSeverity];

export const TransferMessageDecoder = JsonDecoder.object(
  {
    severity: JsonDecoder.failover<TransferMessagSeverity>(
      TransferMessagSeverity.INFO,
      JsonDecoder.enumeration(TransferMessagSeverity, 'TransferMessagSeverityDecoder'),
    ),
    titleMarkdown: JsonDecoder.string,
    descriptionMarkdown: JsonDecoder.string,
  },
  'TransferMessageDecoder',
);

export type TransferMessage = DecodedValue<typeof TransferMessageDecoder>;
