export const personWords = {
  first_name: { no: 'Fornavn', sv: 'Förnamn', en: 'First name' },
  last_name: { no: 'Etternavn', sv: 'Efternamn', en: 'Last name' },
  contact_information: { no: 'Kontaktinformasjon', sv: 'Kontaktinformation', en: 'Contact information' },
  email: { no: 'E-post', sv: 'E-post', en: 'Email' },
  email_address: { no: 'E-postadresse', sv: 'E-postadress', en: 'Email address' },
  mobile_number: { no: 'Mobilnummer', sv: 'Mobilnummer', en: 'Mobile number' },
};
