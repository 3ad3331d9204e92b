import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { endpoints } from '../../../core/http/pushServiceEndpoints';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { rememberTraveller } from '../../../core/session/rememberTraveller';

const PushMessageDecoder = JsonDecoder.object(
  { id: JsonDecoder.number, messageSentToUser: JsonDecoder.string, timeSent: JsonDecoder.string },
  'PushMessageDecoder',
);

/** A message that was sent to this traveller. */
export type PushMessage = DecodedValue<typeof PushMessageDecoder>;

const PushMessagesDecoder = lenientArray(PushMessageDecoder, 'PushMessagesDecoder', LogSource.PUSH);

/** Rejects when they can't be had, which is not the same as none. */
export async function fetchPushMessages(userId: string): Promise<PushMessage[]> {
  const isStillThere = rememberTraveller();
  try {
    return await baseFetchGet(endpoints.messages(userId), PushMessagesDecoder);
  } catch (error) {
    // Once the login has ended, the backend refuses what was still on its way.
    if (isStillThere()) {
      remoteLogger.error(LogSource.PUSH, `Fetching push messages for user ${userId} failed with error: `, error);
    }
    throw error;
  }
}
