import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const inspectionEntryTexts = createTextWithBundle({
  show_ticket: { no: 'Vis billett', sv: 'Visa biljett', en: 'Show ticket' },
  validation_modal: { no: 'Velg billett', sv: 'Välj biljett', en: 'Choose a ticket' },
});
