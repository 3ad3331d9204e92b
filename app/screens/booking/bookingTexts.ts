import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const bookingTexts = createTextWithBundle({
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  to: { no: 'til', sv: 'till', en: 'to' },
  with: { no: 'med', sv: 'med', en: 'with' },
  and: { no: 'og', sv: 'och', en: 'and' },

  good_morning: { no: 'God morgen', sv: 'God morgon', en: 'Good morning' },
  good_afternoon: { no: 'God ettermiddag', sv: 'God eftermiddag', en: 'Good afternoon' },
  good_evening: { no: 'God kveld', sv: 'God kväll', en: 'Good evening' },
  merry_christmas: { no: 'God jul', sv: 'God jul', en: 'Merry Christmas' },
  merry_christmas_romjul: { no: 'God romjul', sv: 'God fortsättning', en: 'Happy holidays' },
});
