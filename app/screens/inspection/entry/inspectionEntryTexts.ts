import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const inspectionEntryTexts = createTextWithBundle({
  show_ticket: ticketWords.show_ticket,
  validation_modal: { no: 'Velg billett', sv: 'Välj biljett', en: 'Choose a ticket' },
});
