import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const loadingTicketTexts = createTextWithBundle({
  loading_ticket: { no: 'Laster billett', sv: 'Laddar biljett', en: 'Loading ticket' },
});
