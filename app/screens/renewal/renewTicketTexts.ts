import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const renewTicketTexts = createTextWithBundle({
  confirm_purchase: { no: 'Bekreft kjøp', sv: 'Bekräfta köp', en: 'Confirm purchase' },
  choose_start_time: { no: 'Velg starttidspunkt', sv: 'Välj starttid', en: 'Choose start time' },
  startWhenExpires: {
    no: 'Start når den aktive periodebilletten utløper',
    sv: 'Starta när den aktiva periodbiljetten går ut',
    en: 'Start when the current season ticket expires',
  },
  now: { no: 'Nå', sv: 'Nu', en: 'Now' },
  selectAnotherTime: { no: 'Velg annet tidspunkt', sv: 'Välj en annan tid', en: 'Select another time' },
  error_from_push_renewal_title: { no: 'Noe gikk galt', sv: 'Något gick fel', en: 'Something went wrong' },
  error_from_push_renewal_message: {
    no: 'Noe gikk galt ved fornyingen av din periodebillett.',
    sv: 'Något gick fel när vi skulle förnya din biljett.',
    en: 'Something went wrong when we tried to renew your season ticket.',
  },
});
