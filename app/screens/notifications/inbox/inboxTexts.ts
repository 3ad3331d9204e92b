import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const inboxTexts = createTextWithBundle({
  signed_out: {
    no: 'Du er logget ut. Logg inn for å se varslene dine',
    sv: 'Du är utloggad. Logga in för att se dina aviseringar',
    en: 'You’re logged out. Log in to see your notifications',
  },
  no_messages_title: {
    no: 'Her finner du varslene du har fått',
    sv: 'Här hittar du dina tidigare aviseringar',
    en: 'You will find your previous notifications here',
  },
  no_messages_text: {
    no: 'Du har ikke fått noen varsler fra oss de siste tre dagene.',
    sv: 'Du har inte fått några aviseringar från oss de senaste tre dagarna.',
    en: 'You haven’t received any notifications from us the past three days.',
  },
  info_about_push_messages: {
    no: 'Varsler slettes etter tre dager.',
    sv: 'Aviseringar tas bort efter tre dagar.',
    en: 'Notifications will be deleted after three days.',
  },
  messages_not_loaded: {
    no: 'Vi klarte ikke å hente varslene.',
    sv: 'Vi kunde inte hämta aviseringarna.',
    en: 'We couldn’t get your notifications.',
  },
  new_messages_not_loaded: {
    no: 'Vi klarte ikke å hente nye varsler.',
    sv: 'Vi kunde inte hämta nya aviseringar.',
    en: 'We couldn’t get new notifications.',
  },
  new_message: { no: 'Nytt varsel', sv: 'Ny avisering', en: 'New notification' },
});
