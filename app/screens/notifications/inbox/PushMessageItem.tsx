import type { PushMessage } from '../push/pushMessages';
import { MessageRow } from './MessageRow';

interface PushMessageItemProps {
  pushMessage: PushMessage;
  seenPushMessageIds: number[];
}

/** Brackets in the text mark the train. The first pair is removed. */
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
