import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const changeLanguageTexts = createTextWithBundle({
  select: { no: 'Velg', sv: 'Välj', en: 'Select' },
  confirm_choice: {
    no: 'Bekreft valget nederst på siden for å bytte til dette språket.',
    sv: 'Bekräfta ditt val längst ner på sidan för att byta till det här språket.',
    en: 'Confirm your choice at the bottom of the page to change to this language.',
  },
  save: buttonWords.save,
  save_and_change_language_to: {
    no: 'Lagre og bytt språk til',
    sv: 'Spara och byt språk till',
    en: 'Save and change language to',
  },
});

export const languageNameTexts = createTextWithBundle({
  no: { no: 'norsk', sv: 'norska', en: 'Norwegian' },
  en: { no: 'engelsk', sv: 'engelska', en: 'English' },
  sv: { no: 'svensk', sv: 'svenska', en: 'Swedish' },
});
