import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { getPageInAllLanguages, maxPrice } from '../taxiTexts';

export const taxiOfferTexts = createTextWithBundle({
  updating_offers_text: { no: 'Henter priser', sv: 'Hämtar priser', en: 'Fetching prices' },
  offer_label_accessible: { no: 'Velg tilbud fra', sv: 'Välj erbjudande från', en: 'Choose the offer from' },
  selected_offer_label_accessible: { no: 'Valgt tilbud fra', sv: 'Valt erbjudande från', en: 'Chosen offer from' },
  maxprice: maxPrice,
  percentage_below_max_price: {
    no: 'under makspris i snitt',
    sv: 'under maxpris i snitt',
    en: 'below the maximum price on average',
  },
  zero_percentage_below_max_price: {
    no: 'Prisen blir som regel makspris',
    sv: 'Priset blir oftast maxpris',
    en: 'The price is usually the maximum price',
  },
  of_five_stars: { no: 'av 5', sv: 'av 5', en: 'of 5' },
  number_of_ratings_text: { no: 'vurderinger', sv: 'omdömen', en: 'ratings' },
  read_more_max_price_button: { no: 'Hva er makspris?', sv: 'Vad är maxpris?', en: 'What is a maximum price?' },
  max_price_header: {
    no: 'Du betaler aldri mer enn makspris',
    sv: 'Du betalar aldrig mer än maxpris',
    en: 'You never pay more than the maximum price',
  },
  max_price_explanation_body_one: {
    no: 'Prisen følger taksameteret. Blir turen billigere, betaler du mindre.',
    sv: 'Priset följer taxametern. Blir resan billigare betalar du mindre.',
    en: 'The price follows the taximeter. If the ride costs less, you pay less.',
  },
  max_price_explanation_body_two: {
    no: 'Endrer du reisemål eller ber om stopp på veien, kan prisen bli en annen.',
    sv: 'Om du ändrar resmål eller ber om stopp på vägen kan priset bli ett annat.',
    en: 'If you change the destination or ask for stops on the way, the price may change.',
  },
  changeSearch: journeyWords.change_search,
  fetching_price_offers_error_header: { no: 'Vi fant ingen taxi', sv: 'Vi hittade ingen taxi', en: 'We found no taxi' },
  fetching_price_offers_error_one: {
    no: 'Det kan være at ingen biler er ledige akkurat nå, eller at du er uten nett.',
    sv: 'Det kan bero på att inga bilar är lediga just nu eller att du saknar nät.',
    en: 'Perhaps no cars are free right now, or you are offline.',
  },
  fetching_price_offers_error_two: {
    no: 'Endre søket, eller prøv igjen om litt.',
    sv: 'Ändra sökningen eller försök igen om en stund.',
    en: 'Change your search, or try again in a moment.',
  },
  fetching_price_offers_error_three: {
    no: 'Se også hvor du kan bestille taxi: ',
    sv: 'Se också var du kan beställa taxi: ',
    en: 'See also where you can order a taxi: ',
  },
  fetching_price_offers_error_readable_link: { no: 'taxi der du er', sv: 'taxi där du är', en: 'taxis near you' },
  login_modal_header: {
    no: 'Logg inn for å bestille taxi',
    sv: 'Logga in för att boka taxi',
    en: 'Log in to order a taxi',
  },
  login_modal_text: {
    no: 'Da finner du igjen turen og kvitteringen.',
    sv: 'Då hittar du resan och kvittot igen.',
    en: 'Then you’ll find your ride and its receipt again.',
  },
  more_than_four_travellers_header: {
    no: (max: string) => `Er dere flere enn ${max}?`,
    sv: (max: string) => `Är ni fler än ${max}?`,
    en: (max: string) => `Are there more than ${max} of you?`,
  },
  more_than_four_travellers_text: {
    no: (max: string) => `En vanlig taxi tar inntil ${max} passasjerer. Ring selskapet for å få en større bil.`,
    sv: (max: string) => `En vanlig taxi tar högst ${max} passagerare. Ring bolaget för att få en större bil.`,
    en: (max: string) => `A regular taxi takes up to ${max} passengers. Call the company to get a larger car.`,
  },
  fetching_price_offers_error_link: getPageInAllLanguages('/taxi'),
});
