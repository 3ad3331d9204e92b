import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const travelSummaryTexts = createTextWithBundle({
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  to: { no: 'Til', sv: 'Till', en: 'To' },
  outbound_journey: { no: 'Utreise', sv: 'Utresa', en: 'Outbound' },
  return_journey: { no: 'Retur', sv: 'Återresa', en: 'Return' },
  sum_outbound: { no: 'Sum utreise', sv: 'Summa utresa', en: 'Sum outbound' },
  sum_return: { no: 'Sum retur', sv: 'Summa återresa', en: 'Sum return' },
  total: { no: 'Totalt', sv: 'Totalt', en: 'Total' },
  my_travel_choices: { no: 'Mine reisevalg', sv: 'Mina reseval', en: 'My travel choices' },
  other: { no: 'Annet', sv: 'Annat', en: 'Other' },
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
  accessibility_label_add: { no: 'Legg til en', sv: 'Lägg till en', en: 'Add one' },
  accessibility_label_remove: { no: 'Fjern en', sv: 'Ta bort en', en: 'Remove one' },
  travel_details: { no: 'Reisedetaljer', sv: 'Resedetaljer', en: 'Travel details' },
  with: { no: 'med', sv: 'med', en: 'with' },
  seat: { no: 'Sete', sv: 'Plats', en: 'Seat' },
});
