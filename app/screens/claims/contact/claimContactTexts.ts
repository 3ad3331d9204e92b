import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { personWords } from '../../../core/texts/personWords';

export const contactInfoTexts = createTextWithBundle({
  page_title: personWords.contact_information,
  explanation: {
    no: 'Sjekk at vi har riktig navn og e-postadresse, så vi kan kontakte deg.',
    sv: 'Kontrollera att vi har rätt namn och e-postadress, så att vi kan kontakta dig.',
    en: 'Please check that we have your correct name and email address so that we can contact you.',
  },
  firstName: personWords.first_name,
  lastName: personWords.last_name,
  email: personWords.email,
  change_contact_info: {
    no: 'Endre kontaktinformasjon',
    sv: 'Ändra kontaktuppgifter',
    en: 'Change contact information',
  },
  reset: { no: 'Tilbakestill', sv: 'Återställ', en: 'Reset' },
  add_contact_info: { no: 'Legg til kontaktinformasjon', sv: 'Lägg till kontaktuppgifter', en: 'Add contact info' },
  proceed: buttonWords.continue,
});

export const accountInfoTexts = createTextWithBundle({
  page_title: { no: 'Bankinformasjon', sv: 'Bankuppgifter', en: 'Bank information' },
  explanation: {
    no: 'Skriv inn kontonummeret som en eventuell utbetaling skal gå til.',
    sv: 'Ange kontonumret som en eventuell utbetalning ska gå till.',
    en: 'Enter the bank account number to which any compensation should be paid.',
  },
  no_account_number: {
    no: 'Norsk kontonummer (11 siffer)',
    sv: 'Norskt kontonummer (11 siffror)',
    en: 'Norwegian bank account number (11 digits)',
  },
  foreign_account: {
    no: 'Jeg har ikke norsk bankkonto',
    sv: 'Jag har inget norskt bankkonto',
    en: 'I do not have a Norwegian bank account',
  },
  fill_account_number: { no: 'Fyll inn kontonummeret', sv: 'Fyll i kontonumret', en: 'Fill in the account number' },
  not_valid_number: { no: 'Kontonummeret er ugyldig', sv: 'Kontonumret är ogiltigt', en: 'Enter bank account number' },
  proceed: buttonWords.continue,
});

export const foreignAccountInfoTexts = createTextWithBundle({
  page_title: { no: 'Bankinformasjon', sv: 'Bankuppgifter', en: 'Bank information' },
  explanation: {
    no: 'Siden du ikke har norsk bankkonto, trenger vi litt mer informasjon fra deg. Fyll ut feltene under.',
    sv: 'Eftersom du inte har något norskt bankkonto behöver vi lite mer information från dig. Fyll i fälten nedan.',
    en: 'Since you do not have a Norwegian bank account, we need some additional information from you. Please provide the information below.',
  },
  your_address: { no: 'Postadressen din', sv: 'Din postadress', en: 'Your postal address' },
  address_invalid: { no: 'Adressen er ugyldig', sv: 'Adressen är ogiltig', en: 'The address is invalid' },
  iban: { no: 'Skriv inn IBAN', sv: 'Ange ditt IBAN', en: 'Enter your IBAN' },
  iban_invalid: {
    no: 'Du har skrevet inn en ugyldig IBAN.',
    sv: 'Du har angett ett ogiltigt IBAN.',
    en: 'You have entered an invalid IBAN.',
  },
  bic: {
    no: 'BIC/Swift-kode (eller tilsvarende)',
    sv: 'BIC/Swift-kod (eller motsvarande)',
    en: 'BIC/Swift code (or equivalent)',
  },
  bic_invalid: {
    no: 'BIC/Swift-koden er ugyldig',
    sv: 'BIC/Swift-koden är ogiltig',
    en: 'The BIC/Swift code is invalid',
  },
  bank_info: {
    no: 'Kontaktinformasjon til banken (navn og adresse)',
    sv: 'Bankens kontaktuppgifter (namn och adress)',
    en: "Your bank's contact information (name of bank and address)",
  },
  bank_info_invalid: {
    no: 'Kontaktinformasjonen til banken er ugyldig',
    sv: 'Bankens kontaktuppgifter är ogiltiga',
    en: 'The contact information for the bank is invalid',
  },
  fill_inputs: { no: 'Fyll ut feltene', sv: 'Fyll i fälten', en: 'Fill in the fields' },
  proceed: buttonWords.continue,
});

export const insuranceTexts = createTextWithBundle({
  page_title: { no: 'Forsikring', sv: 'Försäkring', en: 'Insurance' },
  explanation: {
    no: 'Har du søkt om erstatning fra forsikringsselskapet ditt, eller fått dekket utgiftene på en annen måte?',
    sv: 'Har du begärt ersättning från ditt försäkringsbolag, eller fått utgifterna ersatta på annat sätt?',
    en: 'Have you claimed compensation from your insurance company, or have you been compensated for the expenses in some other way?',
  },
  yes: { no: 'Ja, det har jeg', sv: 'Ja, det har jag', en: 'Yes, I have' },
  no: { no: 'Nei, det har jeg ikke', sv: 'Nej, det har jag inte', en: 'No, I have not' },
  select_option: { no: 'Velg et alternativ', sv: 'Välj ett alternativ', en: 'Choose an option' },
  proceed: buttonWords.continue,
});
