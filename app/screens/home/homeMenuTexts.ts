import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const homeMenuTexts = createTextWithBundle({
  change_password: { no: 'Endre passord', sv: 'Byt lösenord', en: 'Change password' },
  communication_settings: { no: 'Kommunikasjon', sv: 'Kommunikation', en: 'Communication settings' },
  privacy_and_my_data: {
    no: 'Mine data og personvern',
    sv: 'Mina data och min integritet',
    en: 'My data and privacy',
  },
  validation_modal: {
    no: 'Hvilken billett vil du vise?',
    sv: 'Vilken biljett vill du visa?',
    en: 'Which ticket would you like to show?',
  },
  received_single_ticket: { no: 'Mottatt enkeltbillett', sv: 'Mottagen enkelbiljett', en: 'Received single ticket' },
  single_ticket: { no: 'Enkeltbillett', sv: 'Enkelbiljett', en: 'Single ticket' },
  trip_title: { no: 'Reise', sv: 'Resa', en: 'Trip' },
  change_language_header: { no: 'Språk', sv: 'Språk', en: 'Language' },
  change_region_header: { no: 'Region', sv: 'Region', en: 'Region' },
  log_out: { no: 'Logg ut', sv: 'Logga ut', en: 'Log out' },
});
