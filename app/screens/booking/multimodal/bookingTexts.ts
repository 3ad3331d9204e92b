/*
 * Collects the texts of the booking steps in Norwegian, Swedish and English, under keys that the
 * screens pass to bookingTexts. Wording shared with the rest of the app is taken from the imported
 * word lists, so a change there shows here too, while the other entries are written out in place.
 * The ticket chooser headers differ from the plain entries: journey gives them a function for each
 * language, which can add a number to the name. Some keys are variants of one text, such as
 * mobile_number_info and mobile_number_needed_info, where only the first says that the number may
 * be left out.
 */
import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { featureWords } from '../../../core/texts/featureWords';
import { personWords } from '../../../core/texts/personWords';
import { requestWords } from '../../../core/texts/requestWords';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { purchaseWords } from '../../../travel/orders/purchaseWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

/**
 * Makes a header that can tell which part of the journey it is for. The names must come in the
 * order Norwegian, Swedish, English: all three are strings, so the compiler won't notice if two
 * are swapped. For 'Velg billett', 'Välj biljett' and 'Choose ticket', segment 1 and count 3 give
 * 'Velg billett 1 av 3', 'Välj biljett 1 av 3' and 'Choose ticket 1 of 3'.
 */
const journey = (no: string, sv: string, en: string) => {
  // Works in two steps: the name and the word for "of" are fixed when the texts are created, the
  // numbers are given when a text is read. Without a segment the name stands alone. The test is
  // for undefined and not for a falsy value, so segment 0 would be printed as 0, and a caller that
  // counts from zero must add 1 first. A count has to come with each segment, because it is put
  // into the text unchecked.
  const withNumbers = (name: string, of: string) => (segment?: number, count?: number) =>
    segment === undefined ? name : `${name} ${segment} ${of} ${count}`;
  // All three functions take the same arguments, so a caller needn't know which language is in
  // use. Norwegian and Swedish share 'av'. The entry of2 below holds the same words separately, so
  // a new wording has to be made in both places.
  return { no: withNumbers(no, 'av'), sv: withNumbers(sv, 'av'), en: withNumbers(en, 'of') };
};

/** Texts for the steps of the older way of buying. */
export const bookingTexts = createTextWithBundle({
  ticket_type_chooser_header: journey('Velg billett', 'Välj biljett', 'Choose ticket'),
  ticket_type_chooser_header_roundtrip_outward: journey('Billett for utreise', 'Biljett för utresa', 'Outbound ticket'),
  ticket_type_chooser_header_roundtrip_return: journey('Billett for retur', 'Biljett för återresa', 'Return ticket'),
  choose_flexibility: {
    no: 'Hvor fleksibel skal billetten være?',
    sv: 'Hur flexibel ska biljetten vara?',
    en: 'How flexible should the ticket be?',
  },
  your_ticket_and_seat: { no: 'Din billett og plass', sv: 'Din biljett och plats', en: 'Your ticket and seat' },
  go_further: { no: 'Gå videre', sv: 'Gå vidare', en: 'Continue' },
  sold_out: { no: 'Utsolgt', sv: 'Slutsåld', en: 'Sold out' },
  included: { no: 'Inkludert', sv: 'Ingår', en: 'Included' },
  not_included: { no: 'Ikke inkludert', sv: 'Ingår inte', en: 'Not included' },

  from: journeyWords.from,
  to: journeyWords.to,
  other: { no: 'Annet', sv: 'Annat', en: 'Other' },
  total: purchaseWords.total,
  total_amount: purchaseWords.total_amount,
  price_details: purchaseWords.price_details,

  stretch: { no: 'Strekning', sv: 'Sträcka', en: 'Stretch' },
  of2: { no: 'av', sv: 'av', en: 'of' },
  choose_carriage: { no: 'Velg plass', sv: 'Välj plats', en: 'Choose your place' },
  choose_section: { no: 'Velg sete i bussen', sv: 'Välj plats i bussen', en: 'Choose your seat on the bus' },
  choose_carriage_outward: { no: 'Velg plass, utreise', sv: 'Välj plats, utresa', en: 'Your place, outbound' },
  choose_carriage_return: { no: 'Velg plass, retur', sv: 'Välj plats, återresa', en: 'Your place, return' },
  choose_section_outward: {
    no: 'Velg sete i bussen, utreise',
    sv: 'Välj plats i bussen, utresa',
    en: 'Your seat on the bus, outbound',
  },
  choose_section_return: {
    no: 'Velg sete i bussen, retur',
    sv: 'Välj plats i bussen, återresa',
    en: 'Your seat on the bus, return',
  },
  specify_selection: { no: 'Dine ønsker', sv: 'Dina önskemål', en: 'Your wishes' },

  accessibility_price_option: ticketWords.ticket,
  ticket_price: { no: 'Pris', sv: 'Pris', en: 'Price' },
  selling_points: { no: 'Om billetten', sv: 'Om biljetten', en: 'About the ticket' },

  accessibility_accommodation_option: { no: 'Plass', sv: 'Plats', en: 'Place' },
  read_more: buttonWords.read_more,
  read_less: { no: 'Les mindre', sv: 'Läs mindre', en: 'Read less' },
  desired_seat: { no: 'Ønsket plass', sv: 'Önskad plats', en: 'The place you would like' },
  choose_to_continue: {
    no: 'Gjør et valg for å gå videre.',
    sv: 'Gör ett val för att gå vidare.',
    en: 'Make a choice to continue.',
  },
  done: buttonWords.done,
  add_sleeping_compartment: { no: 'Antall kupeer', sv: 'Antal kupéer', en: 'Number of compartments' },
  add_sleeping_compartment_description: {
    no: 'Små barn kan sove sammen med en voksen. Trenger dere mer plass, legger du til en kupé.',
    sv: 'Små barn kan sova med en vuxen. Behöver ni mer plats lägger du till en kupé.',
    en: 'Small children can share a bed with an adult. Add a compartment if you need more room.',
  },
  accessibility_add_compartment: { no: 'Legg til en kupé', sv: 'Lägg till en kupé', en: 'Add a compartment' },
  accessibility_remove_compartment: { no: 'Fjern en kupé', sv: 'Ta bort en kupé', en: 'Remove a compartment' },

  do_you_need_any: { no: 'Trenger du noe mer?', sv: 'Behöver du något mer?', en: 'Do you need anything else?' },
  accessibility_label_info_button: { no: 'Om tilleggene', sv: 'Om tilläggen', en: 'About the add-ons' },
  accessibility_label_add_addon: buttonWords.add_one,
  accessibility_label_remove_addon: buttonWords.remove_one,

  order_summary_title: purchaseWords.summary,
  contact_information_title: personWords.contact_information,
  name_of_traveller: journeyWords.who_is_travelling,
  details_wheelchair: { no: 'Om rullestolen', sv: 'Om rullstolen', en: 'About the wheelchair' },
  choose_wheelchair: {
    no: 'Velg det som passer rullestolen.',
    sv: 'Välj det som passar rullstolen.',
    en: 'Choose what fits the wheelchair.',
  },
  mobile_number_info: {
    no: 'Vi sender en SMS hvis noe endrer seg på reisen, som en forsinkelse eller en annen plattform. Du kan kjøpe billetten uten å oppgi nummeret.',
    sv: 'Vi skickar ett sms om något ändras på resan, som en försening eller en annan plattform. Du kan köpa biljetten utan att ange numret.',
    en: 'We send a text message if anything changes on the journey, such as a delay or another platform. You can buy the ticket without giving the number.',
  },
  mobile_number_needed_info: {
    no: 'Vi sender en SMS hvis noe endrer seg på reisen, som en forsinkelse eller en annen plattform.',
    sv: 'Vi skickar ett sms om något ändras på resan, som en försening eller en annan plattform.',
    en: 'We send a text message if anything changes on the journey, such as a delay or another platform.',
  },
  ok: buttonWords.ok,
  order_or_payment_failed_alert_title: requestWords.something_went_wrong,
  initiate_order_failed_generic_message: {
    no: 'Vi fikk ikke laget bestillingen. Prøv igjen.',
    sv: 'Vi kunde inte skapa beställningen. Försök igen.',
    en: 'We could not create the order. Try again.',
  },
  ladderfare: featureWords.stepfare,
});
