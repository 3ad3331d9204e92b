import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { endpoints } from '../../../core/http/pushServiceEndpoints';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';

const PushMessageDecoder = JsonDecoder.object(
  { id: JsonDecoder.number, messageSentToUser: JsonDecoder.string, timeSent: JsonDecoder.string },
  'PushMessageDecoder',
);

export type PushMessage = DecodedValue<typeof PushMessageDecoder>;

const PushMessagesDecoder = lenientArray(PushMessageDecoder, 'PushMessagesDecoder', LogSource.PUSH);

/** Rejects if the messages can't be loaded, which isn't the same as an empty inbox. */
export async function fetchPushMessages(userId: string): Promise<PushMessage[]> {
  const isStillThere = createSameTravellerCheck();
  try {
    return await baseFetchGet(endpoints.messages(userId), PushMessagesDecoder);
  } catch (error) {
    // A request that fails because of a sign-out isn't worth logging.
    if (isStillThere()) {
      remoteLogger.error(LogSource.PUSH, `Fetching push messages for user ${userId} failed with error: `, error);
    }
    throw error;
  }
}
