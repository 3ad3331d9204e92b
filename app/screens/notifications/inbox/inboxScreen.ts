import { withRequiredLogin } from '../../user-account/login/withRequiredLogin';
import { inboxTexts } from './inboxTexts';
import * as inbox from './MessageInbox';

export const MessageInbox = withRequiredLogin(inbox.MessageInbox, () => inboxTexts('signed_out'));
