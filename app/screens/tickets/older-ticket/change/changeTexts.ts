import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { ticketWords } from '../../../../travel/trips/ticketWords';
import { refundWords } from '../../../compensation/refundWords';

export const changeTexts = createTextWithBundle({
  ticket: ticketWords.ticket,
  refund_and_change_url_text: {
    no: 'Les mer om refusjon og endring',
    sv: 'Läs mer om återbetalning och ändring',
    en: 'Read more about refunds and changes',
  },
  change_ticket_on_web_info: {
    no: 'Du endrer billetten på nettstedet vårt.',
    sv: 'Du ändrar biljetten på vår webbplats.',
    en: 'You change your ticket on our website.',
  },
  change_ticket_on_web_url_text: {
    no: 'Endre billetten på nett',
    sv: 'Ändra biljetten på webben',
    en: 'Change your ticket online',
  },
  compensation_and_discount_info_text_no: {
    no: 'Kom du mer enn *30 minutter* for sent, kan du ha rett på *prisavslag*. På regiontog gjelder det fra 60 minutter. Søk innen tre måneder.',
    sv: 'Kom du mer än *30 minuter* för sent kan du ha rätt till *prisavdrag*. På regiontåg gäller det från 60 minuter. Ansök inom tre månader.',
    en: 'If you arrived more than *30 minutes* late, you may be entitled to a *refund*. On regional trains it takes 60 minutes. Apply within three months.',
  },
  compensation_and_discount_scheme_url_text_no: refundWords.apply_for_refund,
});
