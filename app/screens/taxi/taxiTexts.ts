import { Currency } from '../../core/formatting/Currency';
import { getPriceString } from '../../core/formatting/money';
import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { featureWords } from '../../core/texts/featureWords';
import { timeWords } from '../../core/texts/timeWords';
import { buildSettings } from '../../platform/buildSettings';
import { journeyWords } from '../../travel/legs/journeyWords';
import { ticketWords } from '../../travel/trips/ticketWords';

/** Kroner as a plain decimal text, such as "329.9". */
export const getPrice = (kroner: string | number) =>
  getPriceString({ value: Math.round(Number(kroner) * 100), currency: Currency.NOK }, true);

const page = (path: string) => `${buildSettings.TAVO_NO_URL}${path}`;
/** The address of a page on the operator's website in each language. */
export const getPageInAllLanguages = (path: string) => ({ no: page(path), sv: page(path), en: page(`/en${path}`) });

export const maxPrice = { no: 'Makspris', sv: 'Maxpris', en: 'Maximum price' };

export const taxiTexts = createTextWithBundle({
  log_in_again: {
    no: 'Logg inn for å bestille taxi eller se bestillingen din.',
    sv: 'Logga in för att beställa taxi eller se din beställning.',
    en: 'Log in to order a taxi or see your order.',
  },
  accessibilityLabelCloseModalButton: buttonWords.close,
  accessibilityLabelforBackButton: buttonWords.back,
  accessibilityLabelLocationButton: { no: 'Vis min posisjon', sv: 'Visa min position', en: 'Show my position' },
  close: buttonWords.close,
  from: journeyWords.from,
  to: journeyWords.to,
  min: timeWords.min,
  minutes: timeWords.min,
  travelNow: timeWords.now,
  trip_time: { no: 'Reisetid', sv: 'Restid', en: 'Travel time' },
  trip_time_colon: { no: 'Reisetid:', sv: 'Restid:', en: 'Travel time:' },
  estimated_arrival: { no: 'Forventet ankomst', sv: 'Beräknad ankomst', en: 'Estimated arrival' },
  best_offer: { no: 'Finn den beste taxien', sv: 'Hitta den bästa taxin', en: 'Find the best taxi' },
  onboarding_body: {
    no: 'Sammenlign priser fra flere selskaper, betal med Vipps og følg bilen i kartet.',
    sv: 'Jämför priser från flera bolag, betala med Vipps och följ bilen på kartan.',
    en: 'Compare prices of several companies, pay with Vipps and follow the car on the map.',
  },
  order_taxi: featureWords.book_taxi,
  error_header: {
    no: 'Taxi virker ikke i denne versjonen',
    sv: 'Taxi fungerar inte i den här versionen',
    en: 'Taxis don’t work in this version',
  },
  error_body: {
    no: 'Oppdater appen for å bestille taxi.',
    sv: 'Uppdatera appen för att beställa taxi.',
    en: 'Update the app to order a taxi.',
  },
  error_button: { no: 'Les mer på ', sv: 'Läs mer på ', en: 'Read more at ' },
  max_price: maxPrice,
  expired_offer_header: { no: 'Prisene er for gamle', sv: 'Priserna är för gamla', en: 'The prices are too old' },
  expired_offer_text: {
    no: 'Vi henter nye priser til deg.',
    sv: 'Vi hämtar nya priser åt dig.',
    en: 'We’ll fetch new prices for you.',
  },
  taxi_company: { no: 'Taxiselskap: ', sv: 'Taxibolag: ', en: 'Taxi company: ' },
  phone_number: { no: 'Telefonnummer: ', sv: 'Telefonnummer: ', en: 'Phone number: ' },
  mail: { no: 'E-post: ', sv: 'E-post: ', en: 'Email: ' },
  booking_number: ticketWords.booking_number,
  amount_is_reserved: {
    no: 'Beløpet reserveres til turen er ferdig.',
    sv: 'Beloppet reserveras tills resan är slut.',
    en: 'The amount is reserved until the ride is over.',
  },
  could_not_accept_trip_header: {
    no: 'Selskapet kunne ikke ta turen',
    sv: 'Bolaget kunde inte ta resan',
    en: 'The company couldn’t take the ride',
  },
  could_not_accept_trip_body_one: {
    no: 'Du har ikke betalt noe.',
    sv: 'Du har inte betalat något.',
    en: 'You haven’t paid anything.',
  },
  track_booking_in_map: { no: 'Følg bilen i kartet', sv: 'Följ bilen på kartan', en: 'Follow the car on the map' },
  add_to_calendar_button: { no: 'Legg til i kalenderen', sv: 'Lägg till i kalendern', en: 'Add to calendar' },
  go_to_home_screen: { no: 'Gå til Hjem-skjermen', sv: 'Gå till Hem-skärmen', en: 'Go to Home screen' },
  travel_details: journeyWords.travel_details,

  you_payed: { no: 'Du betalte', sv: 'Du betalade', en: 'You paid' },
  no_show_header_text: { no: 'Du møtte ikke opp', sv: 'Du kom inte', en: 'You didn’t turn up' },
  noshow_box_text: {
    no: 'Taxien ventet på deg og kjørte igjen. Selskapet kan ta et gebyr for det.',
    sv: 'Taxin väntade på dig och körde igen. Bolaget kan ta ut en avgift för det.',
    en: 'The taxi waited for you and left. The company may charge a fee for that.',
  },
  trip_has_been_cancelled: { no: 'Turen er avbestilt.', sv: 'Resan är avbokad.', en: 'The ride has been cancelled.' },

  // Texts with a value
  price_confirmation_screen: { no: getPrice, sv: getPrice, en: getPrice },
  price_offer_list_accessible: {
    no: (kroner: string) => `Makspris ${getPrice(kroner)}`,
    sv: (kroner: string) => `Maxpris ${getPrice(kroner)}`,
    en: (kroner: string) => `Maximum price ${getPrice(kroner)}`,
  },

  // Web addresses
  bookingConditionLink: getPageInAllLanguages('/taxi/vilkar'),
  error_button_short_link: getPageInAllLanguages('/app'),
});
