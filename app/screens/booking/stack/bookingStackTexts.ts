import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { featureWords } from '../../../core/texts/featureWords';
import { personWords } from '../../../core/texts/personWords';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { purchaseWords } from '../../../travel/orders/purchaseWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const bookingStackTexts = createTextWithBundle({
  continue: buttonWords.continue,
  open: { no: 'Åpne', sv: 'Öppna', en: 'Open' },
  close: buttonWords.close,
  read_more: buttonWords.read_more,
  read_less: { no: 'Les mindre', sv: 'Läs mindre', en: 'Read less' },
  outbound_journey: { no: 'Utreise', sv: 'Utresa', en: 'Outward journey' },
  return_journey: { no: 'Retur', sv: 'Återresa', en: 'Return journey' },

  group_selection_title: { no: 'Velg billettype', sv: 'Välj biljettyp', en: 'Choose ticket type' },
  next_stretch: { no: 'Neste strekning', sv: 'Nästa sträcka', en: 'Next stretch' },
  choose_a_group_error: {
    no: 'Velg billettype for denne strekningen',
    sv: 'Välj biljettyp för den här sträckan',
    en: 'Choose a ticket type for this stretch',
  },
  sold_out: { no: 'Utsolgt', sv: 'Slutsåld', en: 'Sold out' },
  ladderfare: featureWords.stepfare,

  accommodation_selection_title: { no: 'Velg plass', sv: 'Välj plats', en: 'Choose your place' },
  choose_an_accommodation_error: {
    no: 'Velg plass for denne strekningen',
    sv: 'Välj plats för den här sträckan',
    en: 'Choose a place for this stretch',
  },
  complete_accommodation_error: {
    no: 'Ett valg til trengs for denne plassen',
    sv: 'Ett val till behövs för den här platsen',
    en: 'One more choice is needed for this place',
  },
  no_accommodations_on_leg: {
    no: 'Du trenger ikke å velge plass på denne strekningen.',
    sv: 'Du behöver inte välja plats på den här sträckan.',
    en: 'You need not choose a place on this stretch.',
  },
  included_in_ticket: { no: 'Inkludert', sv: 'Ingår', en: 'Included' },

  addon_selection_title: { no: 'Velg tillegg', sv: 'Välj tillägg', en: 'Choose add-ons' },
  no_addons_for_this_leg_info: {
    no: 'Det finnes ingen tillegg for denne strekningen.',
    sv: 'Det finns inga tillägg för den här sträckan.',
    en: 'There are no add-ons for this stretch.',
  },
  bicycle_already_selected_for_train_info: {
    no: 'Sykkelplassen du valgte i reisesøket, er allerede med.',
    sv: 'Cykelplatsen som du valde i resesökningen är redan med.',
    en: 'The bicycle space you chose in the journey search is already included.',
  },
  tavobus_child_seat_info_title: {
    no: 'Reiser du med barn?',
    sv: 'Reser du med barn?',
    en: 'Travelling with children?',
  },
  tavobus_child_seat_info: {
    no: 'Små barn skal sitte i barnesete på bussen. Spør sjåføren når du går på, eller ta med ditt eget.',
    sv: 'Små barn ska sitta i bilbarnstol på bussen. Fråga föraren när du stiger på, eller ta med en egen.',
    en: 'Small children must sit in a child seat on the bus. Ask the driver when you get on, or bring your own.',
  },

  contact_information_title: personWords.contact_information,

  summary_screen_title: purchaseWords.summary,
  upgrade_title: {
    no: (ticket: string) => `Vil du heller ha ${ticket}?`,
    sv: (ticket: string) => `Vill du hellre ha ${ticket}?`,
    en: (ticket: string) => `Would you rather have ${ticket}?`,
  },
  upgraded_title: {
    no: (ticket: string) => `Du har byttet til ${ticket}`,
    sv: (ticket: string) => `Du har bytt till ${ticket}`,
    en: (ticket: string) => `You have changed to ${ticket}`,
  },
  upgrade: {
    no: (ticket: string) => `Bytt til ${ticket}`,
    sv: (ticket: string) => `Byt till ${ticket}`,
    en: (ticket: string) => `Change to ${ticket}`,
  },
  undo_upgrade: {
    no: (ticket: string) => `Bytt tilbake til ${ticket}`,
    sv: (ticket: string) => `Byt tillbaka till ${ticket}`,
    en: (ticket: string) => `Change back to ${ticket}`,
  },
  keep_seats_error: {
    no: 'Billetten er byttet, men du kan ha fått andre seter. Se hvilke i oppsummeringen.',
    sv: 'Biljetten är bytt, men du kan ha fått andra platser. Se vilka i sammanfattningen.',
    en: 'The ticket has been changed, but you may have other seats now. The summary shows which.',
  },
  skolefri_ticket_warning_title: {
    no: 'Har barnet skolefribillett?',
    sv: 'Har barnet en skolfribiljett?',
    en: 'Does the child have a school holiday ticket?',
  },
  skolefri_ticket_warning_message: {
    no: 'Sjekk om den gjelder på denne reisen før du kjøper barnebillett.',
    sv: 'Kontrollera om den gäller på den här resan innan du köper barnbiljett.',
    en: 'Check whether it is valid on this journey before you buy a child ticket.',
  },

  create_order_error: {
    no: 'Vi fikk ikke laget bestillingen. Prøv igjen.',
    sv: 'Vi kunde inte skapa beställningen. Försök igen.',
    en: 'We could not create the order. Try again.',
  },
  update_order_error: {
    no: 'Vi fikk ikke lagret valget ditt. Prøv igjen.',
    sv: 'Vi kunde inte spara ditt val. Försök igen.',
    en: 'We could not save your choice. Try again.',
  },

  personnel_ticket_heading: ticketWords.employee_ticket,
  personnel_ticket_description_heading: {
    no: 'Tjenestereise eller privat?',
    sv: 'Tjänsteresa eller privat?',
    en: 'Business or private?',
  },
  personnel_ticket_description: {
    no: 'Velg hvilken avtale du reiser på.',
    sv: 'Välj vilket avtal du reser på.',
    en: 'Choose which contract you travel on.',
  },
  from: journeyWords.from,
  to: journeyWords.to,
  add_sleeping_compartment: {
    no: 'Velg antall kupéer',
    sv: 'Välj antall kupéer',
    en: 'Choose number of compartments',
  },
  add_sleeping_compartment_description: {
    no: 'Små barn kan sove sammen med en voksen. Ønsker du mer plass, legger du til ekstra kupéer her:',
    sv: 'Små barn kan sova med en vuxen. Om du vill ha mer utrymme, lägg till extra kupéer här:',
    en: 'Small children can co-sleep with an adult. If you want more space, you need to add additional compartments here:',
  },
  accessibility_label_add: buttonWords.add_one,
  accessibility_label_remove: buttonWords.remove_one,
  travel_details: journeyWords.travel_details,
  with: journeyWords.with,
  seat: journeyWords.seat,
  change_seat: { no: 'Endre sete', sv: 'Ändra plats', en: 'Change seat' },
  choose_your_favorite_seat: {
    no: 'Velg ditt favorittsete',
    sv: 'Välj din favoritplats',
    en: 'Choose your favorite seat',
  },
  place_selection_for_bed_in_sleep_compartment_info: {
    no: 'Velg kupétype.',
    sv: 'Välj kupétyp.',
    en: 'Choose compartment category.',
  },
});

export const addonStateTexts = createTextWithBundle({
  error_alert: {
    no: 'Her gikk noe galt, vennligst prøv igjen.',
    sv: 'Här gick något fel, vänligen försök igen.',
    en: 'Something went wrong, please try again.',
  },
});
