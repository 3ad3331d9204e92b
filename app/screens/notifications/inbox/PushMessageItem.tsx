import type { PushMessage } from '../push/pushMessages';
import { MessageRow } from './MessageRow';

interface PushMessageItemProps {
  pushMessage: PushMessage;
  seenPushMessageIds: number[];
}

/** Brackets mark the train in the message; the first pair isn't shown. */
export const PushMessageItem = ({
  pushMessage: { id, messageSentToUser, timeSent },
  seenPushMessageIds,
}: PushMessageItemProps) => (
  <MessageRow
    isNew={!seenPushMessageIds.includes(id)}
    text={messageSentToUser.replace('[', '').replace(']', '')}
    timeSent={timeSent}
  />
);
