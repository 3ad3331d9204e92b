import { getPickupLink } from './getPickupLink';
import { sendTicketTexts as text } from './sendTicketTexts';

/** The message to the receiver of a ticket. */
export const getSendToOthersShareOptions = (orderId: string) => ({
  message: [text('share_ticket_text'), getPickupLink(orderId), text('try_update')].join('\n\n'),
});
