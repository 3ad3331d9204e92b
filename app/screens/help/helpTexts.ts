import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const helpTexts = createTextWithBundle({
  call_us: { no: 'Ring oss', sv: 'Ring oss', en: 'Call us' },
  call_us_text: {
    no: (phone: string) => `Kundeservice svarer på ${phone}.`,
    sv: (phone: string) => `Kundservice svarar på ${phone}.`,
    en: (phone: string) => `Customer Service answers on ${phone}.`,
  },
  help_pages: { no: 'Hjelpesider', sv: 'Hjälpsidor', en: 'Help pages' },
  help_pages_text: {
    no: 'Svar på vanlige spørsmål, og flere måter å kontakte oss på.',
    sv: 'Svar på vanliga frågor, och fler sätt att kontakta oss.',
    en: 'Answers to common questions, and more ways to contact us.',
  },
  terms: { no: 'Vilkår', sv: 'Villkor', en: 'Terms' },
  travel_terms: { no: 'Reisevilkår', sv: 'Resevillkor', en: 'Terms of travel' },
  purchase_terms: { no: 'Kjøpsvilkår', sv: 'Köpvillkor', en: 'Terms of purchase' },
});
