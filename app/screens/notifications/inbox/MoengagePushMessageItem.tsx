import { useAtomValue } from 'jotai';
import { MessageRow } from './MessageRow';
import { type MoengagePushMessage, SeenMoengagePushMessageIdsAtom } from './moengagePushMessages';

export function MoengagePushMessageItem({
  pushMessage: { id, title, message, timeSent },
}: {
  pushMessage: MoengagePushMessage;
}) {
  const isNew = !useAtomValue(SeenMoengagePushMessageIdsAtom).includes(id);
  return <MessageRow isNew={isNew} title={title} text={message} timeSent={timeSent} />;
}
