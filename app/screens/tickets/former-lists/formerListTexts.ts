import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

/** No link leads to these lists any more. */
export const formerListTexts = createTextWithBundle({
  completed_trips: ticketWords.completed_trips,
  cancelled_trips: { no: 'Avbestilte reiser', sv: 'Avbokade resor', en: 'Cancelled trips' },

  starts: ticketWords.starts,
  expired: ticketWords.expired,
  cancelled: ticketWords.cancelled,
  completed: { no: 'Fullført', sv: 'Avslutad', en: 'Completed' },
  from: journeyWords.from,
  to: journeyWords.to,
  ticket_expired_at: ticketWords.expired_at,
  ticket_cancelled_at: ticketWords.cancelled,
  period_ticket_until: ticketWords.valid_until,
  train_leaves_at: journeyWords.departure,
  unknown_ticket_info_text: {
    no: 'Denne billetten kan ikke vises her. Kontakt kundeservice.',
    sv: 'Den här biljetten kan inte visas här. Kontakta kundservice.',
    en: 'This ticket can’t be shown here. Please contact customer service.',
  },
  ticket_inspection_id_may_be_required: {
    no: 'Du kan bli bedt om å vise alder',
    sv: 'Du kan behöva visa din ålder',
    en: 'You may be asked to show your age',
  },
  ticket_inspection_id_required: {
    no: 'Ta med legitimasjon',
    sv: 'Ta med legitimation',
    en: 'Bring proof of identity',
  },
  transfer_singular: journeyWords.transfer,
  transfer_plural: journeyWords.transfers,
  free_seating: journeyWords.free_seating,
  follow_your_order_taxi: { no: 'Følg bestillingen', sv: 'Följ beställningen', en: 'Follow your order' },
  inspection: ticketWords.show_ticket,
});
