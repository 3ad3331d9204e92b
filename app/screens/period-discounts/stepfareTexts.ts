import { Currency } from '../../core/formatting/Currency';
import { getAmountFromOereWithCurrency } from '../../core/formatting/money';
import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { featureWords } from '../../core/texts/featureWords';
import { requestWords } from '../../core/texts/requestWords';
import { buildSettings } from '../../platform/buildSettings';
import { journeyWords } from '../../travel/legs/journeyWords';
import { ticketWords } from '../../travel/trips/ticketWords';

const page = `${buildSettings.TAVO_NO_URL}/stepfare`;

const getAmount = (kroner: number, isSweden: boolean): string =>
  getAmountFromOereWithCurrency(kroner * 100, isSweden ? Currency.SEK : Currency.NOK);

export const stepfareTexts = createTextWithBundle({
  ladderfare: featureWords.stepfare,
  ladderfare_period: { no: 'Stepfare-periode', sv: 'Stepfare-period', en: 'Stepfare period' },
  your_ladderfare_agreement: { no: 'Din Stepfare-avtale', sv: 'Ditt Stepfare-avtal', en: 'Your Stepfare agreement' },
  ladderfare_button_accessibility_label: {
    no: (route: string, traveller: string) => `Se Stepfare-perioden ${route}, ${traveller}`,
    sv: (route: string, traveller: string) => `Se Stepfare-perioden ${route}, ${traveller}`,
    en: (route: string, traveller: string) => `See the Stepfare period ${route}, ${traveller}`,
  },
  overview: featureWords.my_overview,
  adult: { no: 'Voksen', sv: 'Vuxen', en: 'Adult' },
  student: { no: 'Student', sv: 'Student', en: 'Student' },
  close: buttonWords.close,

  // While buying
  stepfare_discount: { no: 'Stepfare-rabatt', sv: 'Stepfare-rabatt', en: 'Stepfare discount' },
  expired_period: {
    no: 'Stepfare-perioden din er utløpt',
    sv: 'Din Stepfare-period har gått ut',
    en: 'Your Stepfare period has ended',
  },
  check_agreement_status_stepfare: {
    no: 'Se status for Stepfare',
    sv: 'Se status för Stepfare',
    en: 'See how far Stepfare has come',
  },
  start_ladderfare_agreement: {
    no: 'Start Stepfare med denne reisen',
    sv: 'Starta Stepfare med den här resan',
    en: 'Start Stepfare with this journey',
  },
  activation_and_info_box_part_1: {
    no: 'Jo flere enkeltbilletter du kjøper på strekningen, desto billigere blir de neste.',
    sv: 'Ju fler enkelbiljetter du köper på sträckan, desto billigare blir de nästa.',
    en: 'The more single tickets you buy for this route, the cheaper the next ones get.',
  },
  activation_and_info_box_part_2: {
    no: 'Perioden varer i 30 dager fra avgangen du kjøper nå.',
    sv: 'Perioden varar i 30 dagar från avgången du köper nu.',
    en: 'The period lasts for 30 days from the departure that you buy now.',
  },
  activation_and_info_box_sweden_ends_notice: {
    no: 'Stepfare gjelder bare Norrtågs tog i Sverige.',
    sv: 'Stepfare gäller bara Norrtågs tåg i Sverige.',
    en: 'In Sweden, Stepfare is valid only on Norrtåg’s trains.',
  },
  read_more: buttonWords.read_more,
  read_more_modal_part_1: {
    no: 'Med Stepfare betaler du for hver reise, og rabatten øker etter hvert som du reiser.',
    sv: 'Med Stepfare betalar du för varje resa, och rabatten ökar ju mer du reser.',
    en: 'With Stepfare you pay for each journey, and the discount rises as you travel.',
  },
  read_more_modal_part_2: {
    no: 'Den passer for deg som pendler av og til, men ikke ofte nok for en periodebillett.',
    sv: 'Det passar dig som pendlar ibland, men inte tillräckligt ofta för en periodbiljett.',
    en: 'It suits you who commute now and then, but not often enough for a season ticket.',
  },
  read_more_modal_part_3: {
    no: 'Rabatten gjelder enkeltbilletter mellom de to stasjonene, begge veier, og trekkes fra av seg selv.',
    sv: 'Rabatten gäller enkelbiljetter mellan de två stationerna, åt båda hållen, och dras av automatiskt.',
    en: 'The discount is for single tickets between the two stations, both ways, and is taken off by itself.',
  },
  read_more_modal_part_4: {
    no: 'En reise som du får pengene tilbake for, teller ikke.',
    sv: 'En resa som du får pengarna tillbaka för räknas inte.',
    en: 'A journey for which you get your money back doesn’t count.',
  },
  ladderfare_activation_error_message: {
    no: 'Vi fikk ikke bekreftet at valget om Stepfare ble lagret. Prøv igjen.',
    sv: 'Vi fick ingen bekräftelse på att valet om Stepfare sparades. Försök igen.',
    en: 'We couldn’t confirm that your choice about Stepfare was saved. Try again.',
  },
  infobox_downtown_zone_oslo_title: {
    no: 'Gjelder også Nationaltheatret',
    sv: 'Gäller även Nationaltheatret',
    en: 'Also valid at Nationaltheatret',
  },
  infobox_downtown_zone_oslo_title_oslo_s: {
    no: 'Gjelder også Oslo S',
    sv: 'Gäller även Oslo S',
    en: 'Also valid at Oslo S',
  },
  infobox_downtown_zone_oslo_body: {
    no: 'Reiser til og fra begge stasjonene midt i Oslo teller i samme periode.',
    sv: 'Resor till och från båda stationerna mitt i Oslo räknas i samma period.',
    en: 'Journeys to and from both stations in the middle of Oslo count in the same period.',
  },

  // How far a period has come
  overview_screen_headline: featureWords.stepfare,
  move_period_text: {
    no: 'Perioden ligger på en annen telefon.',
    sv: 'Perioden finns på en annan telefon.',
    en: 'The period is on another phone.',
  },
  // Also shown for periods that have expired or belong to another phone.
  earned_discount: {
    no: (level: number) => `Opptjent rabatt: ${level} %`,
    sv: (level: number) => `Intjänad rabatt: ${level} %`,
    en: (level: number) => `Discount earned: ${level} %`,
  },
  completed_trip: { no: 'fullført reise', sv: 'avslutad resa', en: 'completed journey' },
  completed_trips: { no: 'Fullførte reiser', sv: 'Avslutade resor', en: 'Completed journeys' },
  upcoming_trip: { no: 'kommende reise', sv: 'kommande resa', en: 'upcoming journey' },
  upcoming_trips: { no: 'kommende reiser', sv: 'kommande resor', en: 'upcoming journeys' },
  trips_with_count: {
    no: (count: number) => `${count} ${count === 1 ? 'reise' : 'reiser'}`,
    sv: (count: number) => `${count} ${count === 1 ? 'resa' : 'resor'}`,
    en: (count: number) => `${count} ${count === 1 ? 'journey' : 'journeys'}`,
  },
  trips_left_next_level: {
    no: (count: number, level: number) => `${count} ${count === 1 ? 'reise' : 'reiser'} igjen til ${level} %`,
    sv: (count: number, level: number) => `${count} ${count === 1 ? 'resa' : 'resor'} kvar till ${level} %`,
    en: (count: number, level: number) => `${count} ${count === 1 ? 'journey' : 'journeys'} left until ${level} %`,
  },
  begins: ticketWords.starts,
  valid_until: ticketWords.valid_until,
  expired: ticketWords.expired,
  discount_level: { no: 'Rabattnivå', sv: 'Rabattnivå', en: 'Discount level' },
  // In Sweden such a journey counts already.
  refundable_trip_dot_info: {
    no: 'Kjøpt, men ikke gjennomført ennå',
    sv: 'Köpt, men inte genomförd än',
    en: 'Bought, but not completed yet',
  },
  you_spent: { no: 'Du brukte', sv: 'Du betalade', en: 'You spent' },
  you_have_spent: { no: 'Du har brukt', sv: 'Du har använt', en: 'You have spent' },
  price: { no: getAmount, sv: getAmount, en: getAmount },
  price_season_ticket: {
    no: (kroner: number, isSweden: boolean) => `En periodebillett koster ${getAmount(kroner, isSweden)}`,
    sv: (kroner: number, isSweden: boolean) => `En periodbiljett kostar ${getAmount(kroner, isSweden)}`,
    en: (kroner: number, isSweden: boolean) => `A season ticket costs ${getAmount(kroner, isSweden)}`,
  },
  next_ride: { no: 'Neste reise', sv: 'Nästa resa', en: 'Next journey' },
  restart_period: { no: 'Start perioden på nytt', sv: 'Starta om perioden', en: 'Restart the period' },
  do_you_wish_to_reset: {
    no: 'Perioden avsluttes nå, og rabatten du har opparbeidet, forsvinner. Neste reise kan starte en ny.',
    sv: 'Perioden avslutas nu och rabatten du har tjänat in försvinner. Nästa resa kan starta en ny.',
    en: 'The period ends now, and the discount that you have earned is gone. Your next journey can start a new one.',
  },
  yes: { no: 'Ja, avslutt', sv: 'Ja, avsluta', en: 'Yes, end it' },
  no_cancel: { no: 'Nei, avbryt', sv: 'Nej, avbryt', en: 'No, cancel' },
  error: requestWords.something_went_wrong,
  reset_error: {
    no: 'Vi fikk ikke bekreftet at perioden ble avsluttet. Prøv igjen.',
    sv: 'Vi fick ingen bekräftelse på att perioden avslutades. Försök igen.',
    en: 'We couldn’t confirm that the period was ended. Try again.',
  },
  read_more_on_web: {
    no: 'Les mer om Stepfare på nettsiden',
    sv: 'Läs mer om Stepfare på webbplatsen',
    en: 'Read more about Stepfare on our website',
  },
  read_more_on_web_sv: {
    no: 'Les mer om Stepfare i Sverige på nettsiden',
    sv: 'Läs mer om Stepfare i Sverige på webbplatsen',
    en: 'Read more about Stepfare in Sweden on our website',
  },
  read_more_link: { no: page, sv: page, en: page },
  read_more_link_sv: { no: `${page}-sverige`, sv: `${page}-sverige`, en: `${page}-sverige` },

  // The trips of a period
  send_receipt: ticketWords.send_receipt,
  travel_details: journeyWords.travel_details,
  completed_trips_error_header: {
    no: 'Vi kan ikke vise reisene dine',
    sv: 'Vi kan inte visa dina resor',
    en: 'We can’t show your journeys',
  },
  load_trips_error: { no: 'Vi fant dem ikke nå.', sv: 'Vi hittade dem inte nu.', en: 'We didn’t find them just now.' },
  try_later: { no: 'Prøv igjen senere.', sv: 'Försök igen senare.', en: 'Try again later.' },
});
