import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const homeMenuTexts = createTextWithBundle({
  change_password: { no: 'Endre passord', sv: 'Byt lösenord', en: 'Change password' },
  communication_settings: { no: 'Kommunikasjon', sv: 'Kommunikation', en: 'Communication settings' },
  privacy_and_my_data: {
    no: 'Mine data og personvern',
    sv: 'Mina data och min integritet',
    en: 'My data and privacy',
  },
  change_language_header: { no: 'Språk', sv: 'Språk', en: 'Language' },
  change_region_header: { no: 'Region', sv: 'Region', en: 'Region' },
  log_out: { no: 'Logg ut', sv: 'Logga ut', en: 'Log out' },
});
