import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** Texts of both purchase flows. */
export const bookingTexts = createTextWithBundle({
  to: { no: 'til', sv: 'till', en: 'to' },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  outward: { no: 'Utreise', sv: 'Utresa', en: 'Outward journey' },
  return: { no: 'Retur', sv: 'Återresa', en: 'Return journey' },
  zone: {
    no: (count: number) => (count === 1 ? 'sone' : 'soner'),
    sv: (count: number) => (count === 1 ? 'zon' : 'zoner'),
    en: (count: number) => (count === 1 ? 'zone' : 'zones'),
  },
  valid_for: { no: 'Gyldig i', sv: 'Giltig i', en: 'Valid for' },
  from_time: { no: 'fra kl.', sv: 'från kl.', en: 'from' },
  with: { no: 'med', sv: 'med', en: 'with' },
  and: { no: 'og', sv: 'och', en: 'and' },
  accessibility_price_option: { no: 'Billett', sv: 'Biljett', en: 'Ticket' },
  change: { no: 'Endre', sv: 'Ändra', en: 'Change' },
  car: { no: 'Vogn', sv: 'Vagn', en: 'Car' },
  floor: { no: 'Etasje', sv: 'Våning', en: 'Floor' },
  seat: { no: 'sete', sv: 'plats', en: 'seat' },
  bicycle_space: { no: 'sykkelplass', sv: 'cykelplats', en: 'bicycle space' },

  conditions_info: {
    no: 'Ved å betale godtar du',
    sv: 'Genom att betala godkänner du',
    en: 'By paying you accept the',
  },
  conditions_link: { no: 'kjøpsvilkårene', sv: 'köpvillkoren', en: 'terms of purchase' },
  new_payment_card_button: { no: 'Nytt betalingskort', sv: 'Nytt betalkort', en: 'New payment card' },

  good_morning: { no: 'God morgen', sv: 'God morgon', en: 'Good morning' },
  good_afternoon: { no: 'God ettermiddag', sv: 'God eftermiddag', en: 'Good afternoon' },
  good_evening: { no: 'God kveld', sv: 'God kväll', en: 'Good evening' },
  merry_christmas: { no: 'God jul', sv: 'God jul', en: 'Merry Christmas' },
  merry_christmas_romjul: { no: 'God romjul', sv: 'God fortsättning', en: 'Happy holidays' },

  small_wheelchair: { no: 'Liten rullestol', sv: 'Liten rullstol', en: 'Small wheelchair' },
  large_wheelchair: { no: 'Stor rullestol', sv: 'Stor rullstol', en: 'Large wheelchair' },
  manual_wheelchair: { no: 'Manuell rullestol', sv: 'Manuell rullstol', en: 'Manual wheelchair' },
  electric_wheelchair: { no: 'Elektrisk rullestol', sv: 'Elektrisk rullstol', en: 'Electric wheelchair' },
});
