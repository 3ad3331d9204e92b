import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const similarTripTexts = createTextWithBundle({
  go_to_ticket: { no: 'Se billett', sv: 'Se biljett', en: 'Go to ticket' },
  continue_purchase: { no: 'Fortsett kjøpet', sv: 'Fortsätt ditt köp', en: 'Continue purchase' },
  purchase_warning: { no: 'OBS!', sv: 'OBS!', en: 'Warning!' },
  double_purchase: {
    no: 'Du har allerede en billett for denne strekningen.',
    sv: 'Du har redan en biljett för den här rutten.',
    en: 'Looks like you already have a ticket for this trip.',
  },
  /** When renewing, the traveller knows about the ticket that is about to end. */
  double_renewal: {
    no: 'Du har allerede en periodebillett for disse dagene.',
    sv: 'Du har redan en periodbiljett för de här dagarna.',
    en: 'You already have a season ticket for these days.',
  },
  /** The payment of an earlier order for the same time was left, and may still go through. */
  open_payment: {
    no: 'Du har nylig startet en betaling for en lignende reise, og den kan fortsatt gå gjennom. Betaler du nå, kan du ende med to billetter.',
    sv: 'Du har nyligen påbörjat en betalning för en liknande resa, och den kan fortfarande gå igenom. Betalar du nu kan du få två biljetter.',
    en: 'You recently started paying for a similar trip, and that payment may still go through. If you pay now, you could end up with two tickets.',
  },
  wait: { no: 'Vent med å betale', sv: 'Vänta med att betala', en: 'Don’t pay yet' },
  close_modal: buttonWords.close,
});
