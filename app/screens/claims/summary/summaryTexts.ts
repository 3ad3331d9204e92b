import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { personWords } from '../../../core/texts/personWords';

export const summaryTexts = createTextWithBundle({
  page_title: { no: 'Oppsummering', sv: 'Sammanfattning', en: 'Summary' },
  explanation: {
    no: 'Sjekk at alt stemmer før du sender inn saken.',
    sv: 'Kontrollera att allt stämmer innan du skickar in ärendet.',
    en: 'Please check that the information below is correct before submitting your claim.',
  },
  about_journey: { no: 'Spørsmål om reisen', sv: 'Frågor om resan', en: 'Questions about your journey' },
  did_arrive: {
    no: 'Kom du fram til stasjonen du skulle til?',
    sv: 'Kom du fram till stationen du skulle till?',
    en: 'Did you arrive at the station you were supposed to?',
  },
  yes_arrived: { no: 'Ja, jeg kom fram', sv: 'Ja, jag kom fram', en: 'Yes, I arrived' },
  no_didnt_travel: { no: 'Nei, jeg reiste ikke', sv: 'Nej, jag reste inte', en: 'No, I did not travel' },
  no_cancelled: {
    no: 'Nei, jeg avbrøt reisen underveis',
    sv: 'Nej, jag avbröt resan på vägen',
    en: 'No, I interrupted the journey along the way',
  },
  expenses: {
    no: 'Hadde du ekstra utgifter?',
    sv: 'Hade du extra utgifter?',
    en: 'Did you have any additional expenses?',
  },
  yes_expenses: {
    no: 'Ja, jeg hadde ekstra utgifter',
    sv: 'Ja, jag hade extra utgifter',
    en: 'Yes, I had additional expenses',
  },
  no_expenses: {
    no: 'Nei, jeg hadde ingen ekstra utgifter',
    sv: 'Nej, jag hade inga extra utgifter',
    en: 'No, I had no additional expenses',
  },
  change_answer: { no: 'Endre svaret', sv: 'Ändra svaret', en: 'Change response' },
  documentation: { no: 'Dokumentasjon', sv: 'Underlag', en: 'Documentation' },
  change_attachments: { no: 'Endre filer', sv: 'Ändra filer', en: 'Change files' },
  description: { no: 'Beskrivelse', sv: 'Beskrivning', en: 'Description' },
  change_description: { no: 'Endre beskrivelsen', sv: 'Ändra beskrivningen', en: 'Change description' },
  contact_info: {
    no: 'Kontakt- og bankinformasjon',
    sv: 'Kontakt- och bankuppgifter',
    en: 'Contact and bank information',
  },
  firstName: personWords.first_name,
  lastName: personWords.last_name,
  email: personWords.email,
  change_contact_info: {
    no: 'Endre kontaktinformasjon',
    sv: 'Ändra kontaktuppgifter',
    en: 'Change contact information',
  },
  account_number: { no: 'Kontonummer', sv: 'Kontonummer', en: 'Account number' },
  your_address: { no: 'Adressen din', sv: 'Din adress', en: 'Your address' },
  iban: { no: 'IBAN', sv: 'IBAN', en: 'IBAN' },
  bic: { no: 'BIC/Swift-kode', sv: 'BIC/Swift-kod', en: 'BIC/Swift code' },
  bank_info: {
    no: 'Kontaktinformasjon til banken',
    sv: 'Bankens kontaktuppgifter',
    en: 'Contact information for the bank',
  },
  change_account_number: { no: 'Endre kontonummer', sv: 'Ändra kontonummer', en: 'Change bank account number' },
  submit_application: { no: 'Send inn', sv: 'Skicka in', en: 'Submit claim' },
});
