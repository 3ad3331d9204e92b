import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { featureWords } from '../../../core/texts/featureWords';
import { personWords } from '../../../core/texts/personWords';

export const profileDetailsTexts = createTextWithBundle({
  customer_number: { no: 'Kundenummer', sv: 'Kundnummer', en: 'Customer number' },
  signed_out: {
    no: 'Du er logget ut. Logg inn for å se informasjonen din',
    sv: 'Du är utloggad. Logga in för att se din information',
    en: 'You’re logged out. Log in to see your information',
  },
  your_details: { no: 'Min informasjon', sv: 'Min information', en: 'Your information' },
  first_name: personWords.first_name,
  last_name: personWords.last_name,
  birthdate: { no: 'Fødselsdag', sv: 'Födelsedatum', en: 'Date of birth' },
  mobile_number: { no: 'Mobilnummer (frivillig)', sv: 'Mobilnummer (frivillig)', en: 'Mobile number (optional)' },
  zip_code_norwegian_region: {
    no: 'Norsk postnummer (frivillig)',
    sv: 'Norskt postnummer (frivillig)',
    en: 'Norwegian postal code (optional)',
  },
  zip_code_swedish_region: {
    no: 'Svensk postnummer (frivillig)',
    sv: 'Svenskt postnummer (frivillig)',
    en: 'Swedish postal code (optional)',
  },
  save: buttonWords.save,
  email: personWords.email_address,
  your_email_label: { no: 'Din e-postadresse er:', sv: 'Din e-postadress är:', en: 'Your email address is:' },
  change_email: { no: 'Endre e-postadresse', sv: 'Byt e-postadress', en: 'Change email address' },
  change_email_hint: {
    no: 'Åpner et nytt vindu hvor du kan endre e-postadressen',
    sv: 'Öppnar ett nytt fönster där du kan ändra e-postadressen',
    en: 'Opens a new window where you can change the email address',
  },
  change_country_code_label: { no: 'Endre din landkode', sv: 'Ändra din landskod', en: 'Change your country code' },
  current_country_code_label: {
    no: 'Din nåværende landkode er:',
    sv: 'Din nuvarande landskod är:',
    en: 'Your current country code is:',
  },
  name_message: {
    no: 'Navnet kan ikke være tomt.',
    sv: 'Namnfältet får inte vara tomt.',
    en: 'The name field may not be empty.',
  },
  zip_code_message_norwegian: {
    no: 'Postnummeret må bestå av fire tall.',
    sv: 'Postnumret måste bestå av fyra siffror.',
    en: 'The postal code must consist of four digits.',
  },
  zip_code_message_swedish: {
    no: 'Postnummeret må bestå av fem tall.',
    sv: 'Postnumret måste bestå av fem siffror.',
    en: 'The postal code must consist of five digits.',
  },
  error_occurred: {
    no: 'Kunne ikke lagre endringene.',
    sv: 'Kunde inte spara ändringarna.',
    en: 'Could not save changes.',
  },
  user_data_updated: {
    no: 'Kundeinformasjon er oppdatert!',
    sv: 'Kundinformationen har uppdaterats!',
    en: 'Your details are updated!',
  },
  my_payment: { no: 'Mine betalingskort', sv: 'Mina betalningskort', en: 'My payment cards' },
  receipt_preference: { no: 'Kvitteringspreferanse', sv: 'Kvittoinställning', en: 'Receipt preference' },
  change_password: { no: 'Endre passord', sv: 'Byt lösenord', en: 'Change password' },
  communication_settings: featureWords.communication_settings,
  privacy_and_my_data: {
    no: 'Mine data og personvern',
    sv: 'Mina data och min integritet',
    en: 'My data and privacy',
  },
  log_out: { no: 'Logg ut', sv: 'Logga ut', en: 'Log out' },
});

export const changePasswordTexts = createTextWithBundle({
  change_password: { no: 'Endre passord', sv: 'Byt lösenord', en: 'Change password' },
});
