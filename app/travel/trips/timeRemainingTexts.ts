import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

type Count = (count: number) => string;
const count =
  (one: string, more: string): Count =>
  (number) =>
    `${number} ${number === 1 ? one : more}`;

export const homeMenuTexts = createTextWithBundle({
  and: { no: 'og', sv: 'och', en: 'and' },
  months: { no: count('måned', 'måneder'), sv: count('månad', 'månader'), en: count('month', 'months') },
  months_remaining: {
    no: count('måned igjen', 'måneder igjen'),
    sv: count('månad kvar', 'månader kvar'),
    en: count('month left', 'months left'),
  },
  days_remaining: {
    no: count('dag igjen', 'dager igjen'),
    sv: count('dag kvar', 'dagar kvar'),
    en: count('day left', 'days left'),
  },
  hours_remaining: {
    no: count('time igjen', 'timer igjen'),
    sv: count('timme kvar', 'timmar kvar'),
    en: count('hour left', 'hours left'),
  },
  minutes_remaining: {
    no: count('minutt igjen', 'minutter igjen'),
    sv: count('minut kvar', 'minuter kvar'),
    en: count('minute left', 'minutes left'),
  },
  under_a_minute_remaining: {
    no: count('sekund igjen', 'sekunder igjen'),
    sv: count('sekund kvar', 'sekunder kvar'),
    en: count('second left', 'seconds left'),
  },
});
