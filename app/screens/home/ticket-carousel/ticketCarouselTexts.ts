import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const ticketCarouselTexts = createTextWithBundle({
  your_tickets: { no: 'Dine billetter', sv: 'Dina biljetter', en: 'Your tickets' },
  ticket_ready: { no: 'Billetten er ferdig lastet', sv: 'Biljetten är färdigladdad', en: 'Ticket is ready' },
  payment_success: { no: 'Kjøp er gjennomført', sv: 'Köpet är genomfört', en: 'Payment successful' },
});
