import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { getPrice } from '../taxiTexts';

export const ratingTexts = createTextWithBundle({
  not_sent: {
    no: 'Vi fikk ikke bekreftet at vurderingen ble sendt. Prøv igjen.',
    sv: 'Vi fick ingen bekräftelse på att omdömet skickades. Försök igen.',
    en: 'We couldn’t confirm that your rating was sent. Try again.',
  },
  not_loaded: {
    no: 'Vi fikk ikke hentet turen din.',
    sv: 'Vi kunde inte hämta din resa.',
    en: 'We couldn’t fetch your ride.',
  },
  other: { no: 'Annet', sv: 'Annat', en: 'Other' },
  under_maxprice: { no: 'under makspris', sv: 'under maxpris', en: 'below the maximum price' },
  for_the_trip: { no: 'for turen', sv: 'för resan', en: 'for the ride' },
  rating_headline_one: { no: 'Hvor fornøyd er du med', sv: 'Hur nöjd är du med', en: 'How happy are you with' },
  rating_headline_two: { no: '?', sv: '?', en: '?' },
  rating_tags_header_text: {
    no: 'Hva kunne vært bedre?',
    sv: 'Vad kunde ha varit bättre?',
    en: 'What could have been better?',
  },
  accessibility_star: { no: 'stjerne', sv: 'stjärna', en: 'star' },
  accessibility_stars: { no: 'stjerner', sv: 'stjärnor', en: 'stars' },
  accessibility_chosen: { no: 'valgt', sv: 'vald', en: 'chosen' },
  forgotten_something_header: {
    no: 'Har du glemt noe i bilen?',
    sv: 'Har du glömt något i bilen?',
    en: 'Did you forget something in the car?',
  },
  forgotten_something_text: {
    no: 'Ta kontakt med taxiselskapet, så hjelper de deg.',
    sv: 'Kontakta taxibolaget så hjälper de dig.',
    en: 'Contact the taxi company, and they will help you.',
  },
  input_field_rating_text: { no: 'Fortell hva som skjedde', sv: 'Berätta vad som hände', en: 'Tell us what happened' },
  input_field_rating_text_under: { no: 'Vil du ha svar?', sv: 'Vill du ha svar?', en: 'Do you want an answer?' },
  contact_the_taxi_company: { no: 'Kontakt taxiselskapet', sv: 'Kontakta taxibolaget', en: 'Contact the taxi company' },
  contact_info: { no: 'Kontakt', sv: 'Kontakt', en: 'Contact' },
  send_in_button_text: { no: 'Send inn', sv: 'Skicka in', en: 'Send' },
  send_feedback: { no: 'Send inn tilbakemeldingen', sv: 'Skicka in din feedback', en: 'Send your feedback' },
  thank_you_for_feedback: {
    no: 'Takk for tilbakemeldingen',
    sv: 'Tack för din feedback',
    en: 'Thank you for your feedback',
  },
  dismiss_large: buttonWords.close,
  good_trip: {
    no: 'Så bra at turen var fin!',
    sv: 'Vad bra att resan var fin!',
    en: 'Great that you had a good ride!',
  },
  price_in_kr: { no: getPrice, sv: getPrice, en: getPrice },
  do_you_want_to_rate_too: {
    no: (store: string) => `Vil du vurdere appen også, i ${store}?`,
    sv: (store: string) => `Vill du betygsätta appen också, i ${store}?`,
    en: (store: string) => `Do you want to rate the app, too, in the ${store}?`,
  },
  rating_and_feedback_header: {
    no: (address: string) => (address ? `Hvordan var turen til ${address}?` : 'Hvordan var turen?'),
    sv: (address: string) => (address ? `Hur var resan till ${address}?` : 'Hur var resan?'),
    en: (address: string) => (address ? `How was the ride to ${address}?` : 'How was the ride?'),
  },
});
