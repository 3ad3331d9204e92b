import { createTextWithBundle } from '../core/texts/createTextWithBundle';
import { timeWords } from '../core/texts/timeWords';

export const timePickerTexts = createTextWithBundle({
  accessibility_decrease_time: { no: 'reduser tiden med', sv: 'minska', en: 'decrease time with ' },
  accessibility_increase_time: { no: 'øk tiden med ', sv: 'öka tiden med', en: 'increase time with' },
  one_minute: { no: 'ett minutt', sv: 'en minut', en: 'one minute' },
  minutes: timeWords.minutes,
  hour_field: timeWords.hour,
  minute_field: timeWords.minute,
});
