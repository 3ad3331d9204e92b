import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const periodTicketDetailsTexts = createTextWithBundle({
  change_ticket: { no: 'Endre billett', sv: 'Ändra biljett', en: 'Change ticket' },
  compensation_and_discount_title_no: {
    no: 'Erstatning og prisavslag',
    sv: 'Ersättning och prisreduktion',
    en: 'Refunds and compensation',
  },
  expired: { no: 'Utløpt', sv: 'Utgången', en: 'Expired' },
  valid_until: { no: 'Gyldig til', sv: 'Giltig till', en: 'Valid until' },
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
