import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const flexTicketOverviewTexts = createTextWithBundle({
  title: ticketWords.flex_ticket,
  valid_to: ticketWords.valid_until,
  use_flex_ticket: {
    no: 'Slik bruker du flexbilletten',
    sv: 'Så använder du flexbiljetten',
    en: 'How to use your flex ticket',
  },
  use_flex_ticket_description: {
    no: '1. Søk etter reisen din under **Søk og kjøp**.\n2. Velg en avgang. Flexbilletten er allerede valgt som betaling.\n3. Bestill reisen før du går om bord. Da får du en billett, og én reise trekkes fra flexbilletten.',
    sv: '1. Sök din resa under **Sök och köp**.\n2. Välj en avgång. Flexbiljetten är redan vald som betalning.\n3. Boka resan innan du stiger på. Då får du en biljett, och en resa dras från flexbiljetten.',
    en: '1. Search for your journey under **Search and buy**.\n2. Choose a departure. Your flex ticket is already chosen to pay for it.\n3. Book the journey before you board. You then get a ticket, and one trip is taken off your flex ticket.',
  },
  pays_in_sweden: {
    no: 'Flexbilletten betaler bare når appen har regionen Sverige. Du bytter region under Innstillinger i menyen.',
    sv: 'Flexbiljetten betalar bara när appen har regionen Sverige. Du byter region under Inställningar i menyn.',
    en: 'Your flex ticket only pays while the app’s region is Sweden. You change the region under Settings in the menu.',
  },
  next_ride: { no: 'Neste reise', sv: 'Nästa resa', en: 'Next trip' },
  upcoming_rides: { no: 'Kommende reiser', sv: 'Kommande resor', en: 'Upcoming trips' },
  completed_rides: ticketWords.completed_trips,
  fetch_upcoming_error: {
    no: 'Vi fikk ikke hentet de kommende reisene dine.',
    sv: 'Vi kunde inte hämta dina kommande resor.',
    en: 'We could not load your upcoming trips.',
  },
  no_upcoming: {
    no: 'Du har ingen kommende reiser.',
    sv: 'Du har inga kommande resor.',
    en: 'You have no upcoming trips.',
  },
  fetch_completed_error: {
    no: 'Vi fikk ikke hentet de fullførte reisene dine.',
    sv: 'Vi kunde inte hämta dina genomförda resor.',
    en: 'We could not load your completed trips.',
  },
  no_completed: {
    no: 'Du har ikke brukt noen reiser ennå.',
    sv: 'Du har inte använt några resor än.',
    en: 'You have not used any trips yet.',
  },
  to: journeyWords.to,
});
