import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import type { RollingDiscountType } from '../../../travel/period-discounts/rollingDiscountStatus';
import { RollingDiscountNudgeWizard } from './RollingDiscountNudgeWizard';

const skyssDiscountNudgeTexts = createTextWithBundle({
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

const TYPE: RollingDiscountType = 'SKYSS';

export const SkyssDiscountNudgeWizard = () => (
  <RollingDiscountNudgeWizard
    rollingDiscountType={TYPE}
    wizardText1={skyssDiscountNudgeTexts('wizard_1')}
    wizardText2={skyssDiscountNudgeTexts('wizard_2')}
    wizardText3={skyssDiscountNudgeTexts('wizard_3')}
    wizardAccessibilityLabel={skyssDiscountNudgeTexts('wizard_accessibility_label')}
  />
);
