import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { ticketWords } from '../../../../travel/trips/ticketWords';

export const personnelTicketTexts = createTextWithBundle({
  personnel_ticket: ticketWords.employee_ticket,
  choose_between_service_and_private: {
    no: 'Velg mellom privat reise og tjenestereise',
    sv: 'Välj mellan privat- och tjänsteresa',
    en: 'Choose between personal or business travel',
  },
  info_text: {
    no: 'Alle private reiser er fordelsbeskattet og du må derfor angi om du skal på privat reise eller tjenestereise.',
    sv: 'Alla privatresor förmånsbeskattas och du måste därför ange om resan görs privat eller om du reser i tjänsten.',
    en: 'All personal trips are subject to benefit taxation. Therefore, you have to state whether you are going on a personal trip or business trip.',
  },
});
