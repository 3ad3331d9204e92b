import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const periodTicketDetailsTexts = createTextWithBundle({
  change_ticket: { no: 'Endre billett', sv: 'Ändra biljett', en: 'Change ticket' },
  compensation_and_discount_title_no: ticketWords.compensation,
  expired: ticketWords.expired,
  valid_until: ticketWords.valid_until,
  renew_period_ticket: { no: 'Forny periodebillett', sv: 'Förnya periodbiljett', en: 'Renew season ticket' },
  renew_season_ticket_failed_title: {
    no: 'Kunne ikke fornye periodebillett',
    sv: 'Det gick inte att förnya periodbiljetten',
    en: 'Failed to renew season ticket',
  },
  renew_season_ticket_redirect: {
    no: 'Gå til ny kjøpsløsning',
    sv: 'Gå till den nya betallösningen',
    en: 'Go to new purchase flow',
  },
});
