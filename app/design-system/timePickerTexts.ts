import { createTextWithBundle } from '../core/texts/createTextWithBundle';

export const timePickerTexts = createTextWithBundle({
  accessibility_decrease_time: { no: 'reduser tiden med', sv: 'minska', en: 'decrease time with ' },
  accessibility_increase_time: { no: 'øk tiden med ', sv: 'öka tiden med', en: 'increase time with' },
  one_minute: { no: 'ett minutt', sv: 'en minut', en: 'one minute' },
  minutes: { no: 'minutter', sv: 'minuter', en: 'minutes' },
  hour_field: { no: 'time', sv: 'timme', en: 'hour' },
  minute_field: { no: 'minutt', sv: 'minut', en: 'minute' },
});
