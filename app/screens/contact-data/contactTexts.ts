import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { personWords } from '../../core/texts/personWords';
import { journeyWords } from '../../travel/legs/journeyWords';

export const contactTexts = createTextWithBundle({
  contact_information_phone_number: personWords.mobile_number,
  contact_information_phone_info: {
    no: 'Vi sender deg en melding hvis noe endrer seg på reisen.',
    sv: 'Vi skickar ett meddelande om något ändras på resan.',
    en: 'We send you a message if anything changes on the journey.',
  },
  contact_information_wheelchair_phone: {
    no: 'Konduktøren ringer deg hvis det er noe med rullestolplassen.',
    sv: 'Konduktören ringer dig om det är något med rullstolsplatsen.',
    en: 'The conductor calls you if there is anything about the wheelchair space.',
  },
  contact_information_email: personWords.email,
  contact_information_send_receipt_text: {
    no: 'Vi sender kvitteringen til denne adressen.',
    sv: 'Vi skickar kvittot till den här adressen.',
    en: 'We send the receipt to this address.',
  },
  contact_information_profile_email: {
    no: 'Vi sender kvitteringen til denne adressen. Du kan endre den i profilen din.',
    sv: 'Vi skickar kvittot till den här adressen. Du kan ändra den i din profil.',
    en: 'We send the receipt to this address. You can change it in your profile.',
  },
  contact_information_name_of_traveller: journeyWords.who_is_travelling,
  contact_information_name: { no: 'Fornavn og etternavn', sv: 'För- och efternamn', en: 'First and last name' },
  contact_information_invalid_name: {
    no: 'Skriv både fornavn og etternavn.',
    sv: 'Skriv både förnamn och efternamn.',
    en: 'Enter both first and last name.',
  },
  more_info_phone: {
    no: 'Hvorfor vi spør om mobilnummeret',
    sv: 'Varför vi frågar efter mobilnumret',
    en: 'Why we ask for the mobile number',
  },
});
