import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const homeHeaderTexts = createTextWithBundle({
  header_tavo_sweden: { no: 'Reiser du i Sverige?', sv: 'Reser du i Sverige?', en: 'Are you travelling in Sweden?' },
  change_to_sweden: { no: 'Bytt til Sverige', sv: 'Byt till Sverige', en: 'Switch to Sweden' },
  no_thanks: buttonWords.no_thanks,
  menu: { no: 'Meny', sv: 'Meny', en: 'Menu' },
  notification_bell_accessibility_label: { no: 'Meldinger', sv: 'Meddelanden', en: 'Messages' },
  notification_bell_unseen_accessibility_label: {
    no: 'Meldinger, du har nye',
    sv: 'Meddelanden, du har nya',
    en: 'Messages, you have new ones',
  },

  good_morning: { no: 'God morgen', sv: 'God morgon', en: 'Good morning' },
  good_afternoon: { no: 'God ettermiddag', sv: 'God eftermiddag', en: 'Good afternoon' },
  good_evening: { no: 'God kveld', sv: 'God kväll', en: 'Good evening' },
  merry_christmas: { no: 'God jul', sv: 'God jul', en: 'Merry Christmas' },
  merry_christmas_romjul: { no: 'God romjul', sv: 'God fortsättning', en: 'Happy holidays' },
});
