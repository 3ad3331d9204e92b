import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const datePickerTexts = createTextWithBundle({
  confirm: { no: 'Bekreft', sv: 'Bekräfta', en: 'Confirm' },
  choose_start_time: { no: 'Velg starttid', sv: 'Välj starttid', en: 'Choose start time' },
  now: { no: '(nå)', sv: '(nu)', en: '(now)' },
  start_now: { no: 'Reis nå', sv: 'Res nu', en: 'Start now' },
  start_later: { no: 'Reis senere', sv: 'Res senare', en: 'Start later' },
  validFromLabel: { no: 'Velg starttidspunkt', sv: 'Välj starttid', en: 'Choose start time' },
  validFromAccessibilityHint: {
    no: 'Åpner dialogboks i bunnen av skjermen',
    sv: 'Öppnar dialogruta längst ned på skärmen',
    en: 'Opens modal at the bottom of the screen',
  },
});

export const dateWheelTexts = createTextWithBundle({
  day: { no: 'Dato', sv: 'Datum', en: 'Date' },
  date: { no: 'Dag', sv: 'Dag', en: 'Day' },
  month: { no: 'Måned', sv: 'Månad', en: 'Month' },
  year: { no: 'År', sv: 'År', en: 'Year' },
  hour: { no: 'Time', sv: 'Timme', en: 'Hour' },
  minute: { no: 'Minutt', sv: 'Minut', en: 'Minute' },
});
