import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

/** Texts for moving a discount period to this phone. */
export const movePeriodTexts = createTextWithBundle({
  get_period: { no: 'Hent perioden hit', sv: 'Hämta perioden hit', en: 'Move the period here' },
  move_period_header: {
    no: 'Vil du hente Stepfare hit?',
    sv: 'Vill du hämta Stepfare hit?',
    en: 'Move Stepfare to this phone?',
  },
  move_period_text: {
    no: 'Du får da rabatten når du kjøper billetter på denne telefonen, og ikke lenger på den andre.',
    sv: 'Du får då rabatten när du köper biljetter på den här telefonen, och inte längre på den andra.',
    en: 'You will then get the discount when you buy tickets on this phone, and no longer on the other one.',
  },
  move_period_text_part_2: {
    no: 'Dette er siste gang du kan flytte perioden.',
    sv: 'Det här är sista gången du kan flytta perioden.',
    en: 'This is the last time that you can move the period.',
  },
  no_thanks: buttonWords.no_thanks,
  yes_get_stepfare: { no: 'Ja, hent', sv: 'Ja, hämta', en: 'Yes, move it' },
  move_period_error_header: {
    no: 'Perioden kan ikke flyttes mer',
    sv: 'Perioden kan inte flyttas mer',
    en: 'The period can’t be moved again',
  },
  move_period_error_text: {
    no: 'Den er flyttet så mange ganger som det går an. Du kan fortsatt bruke den på den andre telefonen.',
    sv: 'Den har flyttats så många gånger som det går. Du kan fortfarande använda den på den andra telefonen.',
    en: 'It has been moved as many times as possible. You can still use it on the other phone.',
  },
  close_button: buttonWords.close,
  move_period_failed: {
    no: 'Vi fikk ikke bekreftet at perioden ble flyttet. Prøv igjen.',
    sv: 'Vi fick ingen bekräftelse på att perioden flyttades. Försök igen.',
    en: 'We couldn’t confirm that the period was moved. Try again.',
  },
});
