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
  close_modal: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
});
