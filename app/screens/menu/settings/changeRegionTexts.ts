import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const changeRegionTexts = createTextWithBundle({
  norway: { no: 'Norge', sv: 'Norge', en: 'Norway' },
  sweden: { no: 'Sverige', sv: 'Sverige', en: 'Sweden' },
  select: { no: 'Velg', sv: 'Välj', en: 'Select' },
  confirm_choice: {
    no: 'Bekreft valget nederst på siden for å bytte til denne regionen.',
    sv: 'Bekräfta ditt val längst ner på sidan för att byta till den här regionen.',
    en: 'Confirm your choice at the bottom of the page to change to this region.',
  },
  save: buttonWords.save,
  save_and_change_region_to: {
    no: 'Lagre og bytt region til',
    sv: 'Spara och byt region till',
    en: 'Save and change region to',
  },
});
