import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const seasonTicketCampaignTexts = createTextWithBundle({
  change: buttonWords.change,
  change_passenger: { no: 'Endre passasjer', sv: 'Ändra passagerare', en: 'Change passenger' },
  login_to_fetch_product: {
    no: 'Logg inn for å hente betalingsmetoder',
    sv: 'Logga in för att hämta betalningsmetoder',
    en: 'Log in to fetch payment methods',
  },
  campaign: { no: 'Kampanje', sv: 'Kampanj', en: 'Campaign' },
  campaign_not_available: {
    no: 'Kampanje gjelder ikke for billetter med starttidspunkt utenfor perioden 21. august t.o.m. 15. september.',
    sv: 'Kampanjen gäller inte biljetter med starttid före den 21 augusti eller efter den 15 september.',
    en: 'The promotion does not apply to tickets with a start time outside 21 August to 15 september',
  },
});
