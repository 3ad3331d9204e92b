import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';

export const loginTexts = createTextWithBundle({
  login: buttonWords.log_in,
  you_need_profile_to_continue: {
    no: 'For å kunne bruke alt innholdet i Tavo-appen, må du logge inn eller opprette en profil.',
    sv: 'För att kunna använda allt innehåll i Tavo-appen, måste du logga in eller skapa en profil.',
    en: 'In order to use all features of the Tavo app, you must log in or create a profile.',
  },
  login_with_vipps: { no: 'Logg inn med', sv: 'Log in with', en: 'Log in with' },
  optional_log_in: { no: 'Eller', sv: 'Eller', en: 'Or' },
  create_profile: { no: 'Opprett profil', sv: 'Skapa profil', en: 'Create profile' },
  offline: {
    no: `${requestWords.offline.no}. Logg inn når du er på nett igjen.`,
    sv: `${requestWords.offline.sv}. Logga in när du är uppkopplad igen.`,
    en: `${requestWords.offline.en}. Log in once you are online again.`,
  },
});
