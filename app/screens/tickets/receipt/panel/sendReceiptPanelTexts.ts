import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { personWords } from '../../../../core/texts/personWords';

export const sendReceiptPanelTexts = createTextWithBundle({
  send_receipt_text: {
    no: 'Vi sender kvitteringen på e-post.',
    sv: 'Vi skickar kvittot med e-post.',
    en: 'We send the receipt by email.',
  },
  last_used_email: { no: 'Sist brukt', sv: 'Senast använd', en: 'Last used' },
  send: { no: 'Send', sv: 'Skicka', en: 'Send' },
  fill_email: personWords.email_address,
});
