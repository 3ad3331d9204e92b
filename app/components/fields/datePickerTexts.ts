import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const datePickerTexts = createTextWithBundle({
  confirm: buttonWords.confirm,
  choose_start_time: { no: 'Velg starttid', sv: 'Välj starttid', en: 'Choose start time' },
  now: { no: '(nå)', sv: '(nu)', en: '(now)' },
});

export const dateWheelTexts = createTextWithBundle({
  day: { no: 'Dato', sv: 'Datum', en: 'Date' },
  date: { no: 'Dag', sv: 'Dag', en: 'Day' },
  month: { no: 'Måned', sv: 'Månad', en: 'Month' },
  year: { no: 'År', sv: 'År', en: 'Year' },
  hour: { no: 'Time', sv: 'Timme', en: 'Hour' },
  minute: { no: 'Minutt', sv: 'Minut', en: 'Minute' },
});
