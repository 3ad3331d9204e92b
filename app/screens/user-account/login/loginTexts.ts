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
  login_failed: {
    no: `Vi fikk ikke logget deg inn. ${requestWords.check_network.no}`,
    sv: `Vi kunde inte logga in dig. ${requestWords.check_network.sv}`,
    en: `We couldn’t log you in. ${requestWords.check_network.en}`,
  },
  change_unconfirmed: {
    no: `Vi vet ikke om endringen ble lagret. ${requestWords.check_network.no}`,
    sv: `Vi vet inte om ändringen sparades. ${requestWords.check_network.sv}`,
    en: `We don’t know whether the change was saved. ${requestWords.check_network.en}`,
  },
  offline: {
    no: `${requestWords.offline.no}. Logg inn når du er på nett igjen.`,
    sv: `${requestWords.offline.sv}. Logga in när du är uppkopplad igen.`,
    en: `${requestWords.offline.en}. Log in once you are online again.`,
  },
});
