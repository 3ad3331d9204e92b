import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { requestWords } from '../../core/texts/requestWords';
import { timeWords } from '../../core/texts/timeWords';

export const renewTicketTexts = createTextWithBundle({
  confirm_purchase: { no: 'Bekreft kjøp', sv: 'Bekräfta köp', en: 'Confirm purchase' },
  choose_start_time: { no: 'Velg starttidspunkt', sv: 'Välj starttid', en: 'Choose start time' },
  startWhenExpires: {
    no: 'Start når den aktive periodebilletten utløper',
    sv: 'Starta när den aktiva periodbiljetten går ut',
    en: 'Start when the current season ticket expires',
  },
  now: timeWords.now,
  selectAnotherTime: { no: 'Velg annet tidspunkt', sv: 'Välj en annan tid', en: 'Select another time' },
  error_from_push_renewal_title: requestWords.something_went_wrong,
  error_from_push_renewal_message: {
    no: 'Noe gikk galt ved fornyingen av din periodebillett.',
    sv: 'Något gick fel när vi skulle förnya din biljett.',
    en: 'Something went wrong when we tried to renew your season ticket.',
  },
});
