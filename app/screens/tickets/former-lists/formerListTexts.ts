import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

/** What the lists that nothing leads to any more say. */
export const formerListTexts = createTextWithBundle({
  completed_trips: { no: 'Fullførte reiser', sv: 'Avslutade resor', en: 'Completed trips' },
  cancelled_trips: { no: 'Avbestilte reiser', sv: 'Avbokade resor', en: 'Cancelled trips' },

  starts: { no: 'Starter', sv: 'Startar', en: 'Starts' },
  expired: { no: 'Utløpt', sv: 'Utgången', en: 'Expired' },
  cancelled: { no: 'Avbestilt', sv: 'Avbokad', en: 'Cancelled' },
  completed: { no: 'Fullført', sv: 'Avslutad', en: 'Completed' },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  to: { no: 'Til', sv: 'Till', en: 'To' },
  ticket_expired_at: { no: 'Utløp', sv: 'Gick ut', en: 'Expired' },
  ticket_cancelled_at: { no: 'Avbestilt', sv: 'Avbokad', en: 'Cancelled' },
  period_ticket_until: { no: 'Gyldig til', sv: 'Giltig till', en: 'Valid until' },
  train_leaves_at: { no: 'Avgang', sv: 'Avgång', en: 'Departure' },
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
  transfer_singular: { no: 'bytte', sv: 'byte', en: 'change' },
  transfer_plural: { no: 'bytter', sv: 'byten', en: 'changes' },
  free_seating: { no: 'Ingen faste plasser', sv: 'Fri placering', en: 'Free seating' },
  follow_your_order_taxi: { no: 'Følg bestillingen', sv: 'Följ beställningen', en: 'Follow your order' },
  inspection: { no: 'Vis billett', sv: 'Visa biljett', en: 'Show ticket' },
});
