/** Words for prices and payment during a purchase. */
export const purchaseWords = {
  summary: { no: 'Oppsummering', sv: 'Sammanfattning', en: 'Summary' },
  price_details: { no: 'Prisdetaljer', sv: 'Prisuppgifter', en: 'Price details' },
  total: { no: 'Totalt', sv: 'Totalt', en: 'Total' },
  total_amount: { no: 'Totalpris', sv: 'Totalt pris', en: 'Total amount' },
  go_to_payment: { no: 'Til betaling', sv: 'Till betalning', en: 'Continue to payment' },
};
