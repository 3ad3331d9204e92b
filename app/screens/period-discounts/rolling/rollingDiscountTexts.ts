import { inKroner } from '../../../core/formatting/moneyTexts';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { featureWords } from '../../../core/texts/featureWords';

const count = (more: string, one: string) => (number: number) => (number === 1 ? one : more);
const toKroner = (number: number): string => inKroner(String(number));

/** Texts shared by both discounts. */
export const rollingDiscountTexts = createTextWithBundle({
  discount: { no: 'Rabatt:', sv: 'Rabatt:', en: 'Discount:' },
  last_30_days: { no: 'De siste 30 dagene', sv: 'De senaste 30 dagarna', en: 'The last 30 days' },
  you_have_spent: { no: 'Du har brukt', sv: 'Du har använt', en: 'You have spent' },
  rebuy_for: { no: 'Kjøp billett for', sv: 'Köp biljett for', en: 'Buy ticket for' },
  loading_order: { no: 'Laster ordre', sv: 'Laddar beställningen', en: 'Loading order' },
  kr_with_count: { no: toKroner, sv: toKroner, en: toKroner },
});

const overview = featureWords.my_overview;

export const rollingDiscountCardTexts = {
  REIS: createTextWithBundle({
    program_title: { no: 'Reis', sv: 'Reis', en: 'Reis' },
    overview,
    completed_trips_with_count: {
      no: count('fullførte reiser', 'fullført reise'),
      sv: count('genomförda resor', 'avslutad resa'),
      en: count('completed trips', 'completed trip'),
    },
  }),
  SKYSS: createTextWithBundle({
    program_title: { no: 'Skyss reiserabatt', sv: 'Skyss reserabatt', en: 'Skyss travel discount' },
    overview,
    completed_trips_with_count: {
      no: count('kjøpte billetter', 'kjøpt billett'),
      sv: count('köpta biljetter', 'köpt biljett'),
      en: count('tickets bought', 'ticket bought'),
    },
  }),
};

export const skyssDiscountNudgeTexts = createTextWithBundle({
  wizard_1: {
    no: 'Her ser du hvor mange billetter du har kjøpt de siste 30 dagene.',
    sv: 'Här ser du hur många biljetter du har köpt de senaste 30 dagarna.',
    en: 'Here you see how many tickets you have bought in the last 30 days.',
  },
  wizard_2: {
    no: 'Linjen viser hvor langt det er til den høyeste rabatten.',
    sv: 'Linjen visar hur långt det är till den högsta rabatten.',
    en: 'The line shows how far it is to the highest discount.',
  },
  wizard_3: {
    no: 'I oversikten står det hva du har brukt, og hvordan rabatten virker.',
    sv: 'I översikten står det vad du har betalat och hur rabatten fungerar.',
    en: 'The overview tells what you have spent, and how the discount works.',
  },
  wizard_accessibility_label: {
    no: 'Kortet viser billettene og rabatten din hos Skyss de siste 30 dagene. Trykk på det for å se mer.',
    sv: 'Kortet visar dina biljetter och din rabatt hos Skyss de senaste 30 dagarna. Tryck på det för att se mer.',
    en: 'The card shows your tickets and your discount with Skyss in the last 30 days. Press it to see more.',
  },
});
