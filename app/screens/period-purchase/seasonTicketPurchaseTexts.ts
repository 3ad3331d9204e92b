import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** What all season tickets, and the steps they share with flex tickets, say alike. */
export const seasonTicketPurchaseTexts = createTextWithBundle({
  travel_between: { no: 'Reis mellom', sv: 'Resa mellan', en: 'Travel between' },
  choose_duration: { no: 'Hvor lenge?', sv: 'Hur länge?', en: 'For how long?' },
  no_products_found: {
    no: 'Det finnes ingen billett for denne reisende her. Velg en annen type reisende.',
    sv: 'Det finns ingen biljett för den här resenären här. Välj en annan typ av resenär.',
    en: 'There is no ticket for this traveller here. Choose another kind of traveller.',
  },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
  continue: { no: 'Fortsett', sv: 'Fortsätt', en: 'Continue' },
  passenger: { no: 'reisende', sv: 'resenär', en: 'traveller' },
  unknown: { no: 'Ukjent', sv: 'Okänd', en: 'Unknown' },
  price_details: { no: 'Prisdetaljer', sv: 'Prisuppgifter', en: 'Price details' },
  total_amount: { no: 'Totalpris', sv: 'Totalt pris', en: 'Total amount' },
  summary_screen_title: { no: 'Oppsummering', sv: 'Sammanfattning', en: 'Summary' },
  contact_info_screen_title: { no: 'Kontaktinformasjon', sv: 'Kontaktinformation', en: 'Contact information' },
  with: { no: 'med', sv: 'med', en: 'with' },
  valid_from: { no: 'Gyldig fra', sv: 'Giltig från', en: 'Valid from' },
  now: { no: '(nå)', sv: '(nu)', en: '(now)' },
  between: {
    no: (from: string, to: string) => `Mellom ${from} og ${to}`,
    sv: (from: string, to: string) => `Mellan ${from} och ${to}`,
    en: (from: string, to: string) => `Between ${from} and ${to}`,
  },
  supplementary_product: { no: 'Tilleggsprodukt', sv: 'Tilläggsprodukt', en: 'Supplementary product' },
  order: { no: 'Bestill', sv: 'Beställa', en: 'Order' },
  go_to_payment: { no: 'Til betaling', sv: 'Till betalning', en: 'Continue to payment' },
});
