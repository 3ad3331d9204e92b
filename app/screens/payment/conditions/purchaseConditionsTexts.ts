import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const purchaseConditionsTexts = createTextWithBundle({
  conditions_info: {
    no: 'Ved å betale godtar du',
    sv: 'Genom att betala godkänner du',
    en: 'By paying you accept the',
  },
  conditions_link: { no: 'kjøpsvilkårene', sv: 'köpvillkoren', en: 'terms of purchase' },
});
