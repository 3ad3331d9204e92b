import { ownScreen } from '../../user-account/login/ownScreen';
import { inboxTexts } from './inboxTexts';
import * as inbox from './MessageInbox';

export const MessageInbox = ownScreen(inbox.MessageInbox, () => inboxTexts('signed_out'));
