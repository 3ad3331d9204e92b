import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const orderInfoSingleTicketTexts = createTextWithBundle({
  track: { no: 'spor', sv: 'spår', en: 'track' },
  platform: { no: 'plattform', sv: 'plattform', en: 'platform' },
  seat: {
    no: (seat: string, car: string) => `Vogn ${car}, sete ${seat}`,
    sv: (seat: string, car: string) => `Vagn ${car}, plats ${seat}`,
    en: (seat: string, car: string) => `Carriage ${car}, seat ${seat}`,
  },
  details: { no: 'Reisende, billett og sete', sv: 'Resenär, biljett och plats', en: 'Traveller, ticket and seat' },
  is_cancelled: {
    no: 'Avgangen er innstilt. Gå tilbake og søk etter en annen reise.',
    sv: 'Avgången är inställd. Gå tillbaka och sök en annan resa.',
    en: 'This departure is cancelled. Go back and search for another journey.',
  },
  has_left: {
    no: 'Avgangen har gått. Gå tilbake og kjøp billett til den neste.',
    sv: 'Avgången har gått. Gå tillbaka och köp biljett till nästa.',
    en: 'This departure has left. Go back and buy a ticket for the next one.',
  },
  error: {
    no: 'Noe gikk galt da vi skulle reservere sete.',
    sv: 'Något gick fel när vi skulle boka din plats.',
    en: 'Something went wrong while trying to reserve your seat.',
  },
});

export const repeatSingleTicketTexts = createTextWithBundle({
  repeat_purchase: ticketWords.buy_again,
  order: { no: 'Bestill', sv: 'Boka', en: 'Order' },
  order_or_payment_failed_alert_title: requestWords.error,
  prepare_payment_failed_generic_message: {
    no: 'Vi klarte ikke å klargjøre din ordre for betaling. Vennligst prøv igjen.',
    sv: 'Vi kunde inte förbereda din order för betalning. Vänligen försök igen.',
    en: 'We failed to prepare your order for payment. Please try again.',
  },
});
