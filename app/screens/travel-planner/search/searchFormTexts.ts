import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const searchFormTexts = createTextWithBundle({
  travel_from: journeyWords.travel_from,
  travel_to: journeyWords.travel_to,
  filter_button_text: { no: 'Flere valg', sv: 'Fler val', en: 'More options' },
  passenger_mode_choice: journeyWords.who_is_travelling,
  travel_mode_choice: {
    no: 'Hva vil du reise med?',
    sv: 'Vad vill du resa med?',
    en: 'How would you like to travel?',
  },
  operator_choice_headline: {
    no: 'Hvilke selskap vil du reise med?',
    sv: 'Vilka företag vill du resa med?',
    en: 'Which companies will you travel with?',
  },
  alternative_only_tavo: { no: 'Tavo', sv: 'Tavo', en: 'Tavo' },
  alternative_tavo_and_partners: {
    no: 'Tavo, partnere og fylkestransport',
    sv: 'Tavo, partners och länstrafik',
    en: 'Tavo, partners and regional transport',
  },
  alternative_all_operators: { no: 'Alle selskaper', sv: 'Alla företag', en: 'All companies' },
  info_box_header: { no: 'Reiseselskaper', sv: 'Reseföretag', en: 'Transport companies' },
  info_box_text: {
    no: 'Du kan kjøpe billetter fra Tavo, SJ, GoAhead, Vovav, Flåm og Kolumbus. Du kan også få opp forslag til reiser med andre selskaper, men disse kan foreløpig ikke kjøpes hos Tavo.',
    sv: 'Du kan köpa biljetter från Tavo, SJ, GoAhead, Vovav, Flåm och Kolumbus. Du kan också få förslag på resor med andra företag, men dessa kan för närvarande inte köpas hos Tavo.',
    en: 'You can buy tickets from Tavo, SJ, GoAhead, Vovav, Flåm og Kolumbus. You will also see travel suggestions for trips with other companies, but these trips can’t yet be purchased through Tavo.',
  },
  button_text: buttonWords.confirm,
  button_text_accessibility: { no: 'Bekreft filtervalg', sv: 'Bekräfta filterval', en: 'Confirm choices' },
  chosen: { no: 'Valgt', sv: 'Vald', en: 'Chosen' },
  your_choices: {
    no: 'Du har valgt å reise med',
    sv: 'Du har valt att resa med',
    en: 'You have chosen to travel with',
  },
  and: { no: 'og', sv: 'och', en: 'and' },
  adjust_search: { no: 'Tilpass søket ditt', sv: 'Anpassa din sökning', en: 'Customize your search' },
  selected_passengers: { no: 'Valgte passasjerer', sv: 'Valda passagerare', en: 'Selected passengers' },
  when_do_you_want_to_travel: journeyWords.when_do_you_want_to_travel,
  search: { no: 'Søk', sv: 'Sök', en: 'Search' },
  all: { no: 'Alle', sv: 'Alla', en: 'All' },
  outward_date: { no: 'Utreise', sv: 'Utresa', en: 'Departure' },
  return_date: { no: 'Retur', sv: 'Återresa', en: 'Return' },
  one_way: { no: 'Én vei', sv: 'Enkel väg', en: 'One way' },
  round_trip: { no: 'Tur-retur', sv: 'Rundresa', en: 'Round trip' },
  arriveBy: { no: 'Ankomst', sv: 'Ankomst', en: 'Arrive by' },
  change_travel_choices: buttonWords.change,
  go_back: buttonWords.go_back,
  select_departure: { no: 'Velg avgang', sv: 'Välj avresa', en: 'Select departure' },
  select_outbound: journeyWords.select_outward_journey,
  select_return: journeyWords.select_return_journey,
  add_campaign_code: {
    no: 'Legg til kampanjekode',
    sv: 'Lägg till rabattkod eller avtalskod',
    en: 'Add promotion code',
  },
  campaign_choice: {
    no: 'Har du en kampanjekode?',
    sv: 'Har du en rabattkod eller avtalskod?',
    en: 'Do you have a promotion code?',
  },
  use_code: { no: 'Bruk kode', sv: 'Använd kod', en: 'Use code' },
  accesibility_remove_input_field_text: {
    no: 'Fjern innhold i inntastingsfelt',
    sv: 'Ta bort innehåll i inmatningsfältet',
    en: 'Remove input field text',
  },
  change_date_accessibility: { no: 'Endre tidspunkt', sv: 'Ändra tid', en: 'Change time' },
});

export const flexTicketChoiceTexts = createTextWithBundle({
  flex_ticket: ticketWords.flex_ticket,
  use_regular_payment: { no: 'Vanlig betaling', sv: 'Vanlig betalning', en: 'Regular payment' },
  use_your_flex_ticket: {
    no: 'Bruk din flexbillett',
    sv: 'Använd din flexbiljett',
    en: 'Use your flex ticket',
  },
});
