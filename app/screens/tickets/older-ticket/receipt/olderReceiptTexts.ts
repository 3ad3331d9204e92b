import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { purchaseWords } from '../../../../travel/orders/purchaseWords';
import { ticketWords } from '../../../../travel/trips/ticketWords';
import { refundWords } from '../../../compensation/refundWords';

export const olderReceiptTexts = createTextWithBundle({
  send_receipt_title: ticketWords.send_receipt,
  ticket_receipt: ticketWords.receipt,
  ticket_receipt_booking_number: ticketWords.booking_number,
  ticket_receipt_purchase_date: { no: 'Kjøpt', sv: 'Köpt', en: 'Bought' },
  ticket_receipt_ordered_by: { no: 'Bestilt av', sv: 'Beställd av', en: 'Ordered by' },
  ticket_receipt_organization_number: {
    no: 'Organisasjonsnummer',
    sv: 'Organisationsnummer',
    en: 'Organisation number',
  },
  ticket_receipt_civ_rights: {
    no: 'Reisen følger reglene for internasjonal togtrafikk (CIV).',
    sv: 'Resan följer reglerna för internationell tågtrafik (CIV).',
    en: 'The journey is subject to the rules of international rail transport (CIV).',
  },
  ticket_receipt_information_text_pre_phone: {
    no: 'Spørsmål? Ring kundeservice på',
    sv: 'Frågor? Ring kundservice på',
    en: 'Questions? Call customer service at',
  },
  ticket_link_refund_conditions: refundWords.refund_conditions,
  ticket_receipt_amount_total: purchaseWords.total,
  ticket_receipt_valid: ticketWords.valid,
  ticket_receipt_valid_from: { no: 'Fra', sv: 'Från', en: 'From' },
  ticket_receipt_valid_to: { no: 'Til', sv: 'Till', en: 'To' },
  ticket_receipt_vat: { no: 'Mva.', sv: 'Moms', en: 'VAT' },
  ticket_receipt_vat_basis: { no: 'Grunnlag', sv: 'Underlag', en: 'Basis' },
});
