import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';

export const olderReceiptTexts = createTextWithBundle({
  send_receipt_title: { no: 'Send kvittering', sv: 'Skicka kvitto', en: 'Send receipt' },
  ticket_receipt: { no: 'Kvittering', sv: 'Kvitto', en: 'Receipt' },
  ticket_receipt_booking_number: { no: 'Bestillingsnummer', sv: 'Bokningsnummer', en: 'Booking number' },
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
  ticket_link_refund_conditions: {
    no: 'Vilkår for refusjon',
    sv: 'Villkor för återbetalning',
    en: 'Refund conditions',
  },
  ticket_receipt_amount_total: { no: 'Totalt', sv: 'Totalt', en: 'Total' },
  ticket_receipt_valid: { no: 'Gyldig', sv: 'Giltig', en: 'Valid' },
  ticket_receipt_valid_from: { no: 'Fra', sv: 'Från', en: 'From' },
  ticket_receipt_valid_to: { no: 'Til', sv: 'Till', en: 'To' },
  ticket_receipt_vat: { no: 'Mva.', sv: 'Moms', en: 'VAT' },
  ticket_receipt_vat_basis: { no: 'Grunnlag', sv: 'Underlag', en: 'Basis' },
});
