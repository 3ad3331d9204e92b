import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { personWords } from '../../../core/texts/personWords';
import { buildSettings } from '../../../platform/buildSettings';

const site = buildSettings.TAVO_NO_URL;

export const newProfileTexts = createTextWithBundle({
  accessible_new_profile_title: {
    no: 'Ny profil, steg 1 av 3',
    sv: 'Ny profil, steg 1 av 3',
    en: 'New profile, step 1 of 3',
  },
  accessible_consents_title: {
    no: 'Ny profil: kommunikasjon og medlemskap',
    sv: 'Ny profil: kommunikation och medlemskap',
    en: 'New profile: communication and membership',
  },
  skip_button: { no: 'Hopp over', sv: 'Hoppa över', en: 'Skip' },
  next_button: buttonWords.next,
  consents_title_bar: {
    no: 'Vil du høre fra oss?',
    sv: 'Vill du höra från oss?',
    en: 'Would you like to hear from us?',
  },
  error_alert_consent: {
    no: 'Vi fikk ikke hentet eller lagret samtykket ditt. Du kan endre det senere under Min profil.',
    sv: 'Vi kunde inte hämta eller spara ditt samtycke. Du kan ändra det senare under Min profil.',
    en: 'We couldn’t load or save your consent. You can change it later under My profile.',
  },
  personal_title_bar: { no: 'Litt om deg', sv: 'Lite om dig', en: 'A little about you' },
  personal_title_bar_underline: {
    no: 'Da går det raskere å kjøpe billett.',
    sv: 'Då går det snabbare att köpa biljett.',
    en: 'It makes buying tickets quicker.',
  },
  first_name: personWords.first_name,
  last_name: personWords.last_name,
  mobile_number: personWords.mobile_number,
  zip_code_norwegian_region: { no: 'Norsk postnummer', sv: 'Norskt postnummer', en: 'Norwegian postal code' },
  zip_code_swedish_region: { no: 'Svensk postnummer', sv: 'Svenskt postnummer', en: 'Swedish postal code' },
  name_message: { no: 'Skriv inn navnet ditt.', sv: 'Fyll i ditt namn.', en: 'Enter your name.' },
  zip_code_message_norwegian_region: {
    no: 'Postnummeret må ha fire sifre.',
    sv: 'Postnumret ska ha fyra siffror.',
    en: 'The postal code must have four digits.',
  },
  zip_code_message_swedish_Region: {
    no: 'Postnummeret må ha fem sifre.',
    sv: 'Postnumret ska ha fem siffror.',
    en: 'The postal code must have five digits.',
  },
  birthdate: { no: 'Fødselsdato', sv: 'Födelsedatum', en: 'Date of birth' },
  choose_birthdate: { no: 'Velg dato', sv: 'Välj datum', en: 'Choose a date' },
  birthdate_message: { no: 'Velg fødselsdatoen din.', sv: 'Välj ditt födelsedatum.', en: 'Choose your date of birth.' },
  error_alert_personal: {
    no: 'Vi fikk ikke lagret opplysningene dine. Prøv igjen, eller hopp over og fyll dem inn senere under Min profil.',
    sv: 'Vi kunde inte spara dina uppgifter. Försök igen, eller hoppa över och fyll i dem senare under Min profil.',
    en: 'We couldn’t save your details. Try again, or skip this step and fill them in later under My profile.',
  },
  information: {
    no: 'Hvorfor spør vi om dette?',
    sv: 'Varför frågar vi om det här?',
    en: 'Why do we ask for this?',
  },
  information_headline: {
    no: 'Slik bruker vi opplysningene',
    sv: 'Så använder vi uppgifterna',
    en: 'How we use your details',
  },
  information_summary: {
    no: 'Vi bruker opplysningene til å fylle ut bestillinger for deg, finne riktig billett og hjelpe deg når du kontakter kundeservice.',
    sv: 'Vi använder uppgifterna för att fylla i bokningar åt dig, hitta rätt biljett och hjälpa dig när du kontaktar kundservice.',
    en: 'We use your details to fill in bookings for you, find the right ticket and help you when you contact customer service.',
  },
  read_more: { no: 'Les mer om personvern', sv: 'Läs mer om integritet', en: 'Read more about privacy' },
  read_more_url: {
    no: `${site}/personvern/profil`,
    sv: `${site}/personvern/profil`,
    en: `${site}/en/privacy/profile`,
  },
  welcome_messsage: { no: 'Velkommen', sv: 'Välkommen', en: 'Welcome' },
  every_trip_counts: { no: 'Hver reise teller', sv: 'Varje resa räknas', en: 'Every trip counts' },
  new_profile_vipps_title: { no: 'Profilen din er klar', sv: 'Din profil är klar', en: 'Your profile is ready' },
  new_profile_vipps_description: {
    no: 'Vi har laget en Tavo-profil med opplysningene dine fra Vipps. Nå gjenstår bare et par valg.',
    sv: 'Vi har skapat en Tavo-profil med dina uppgifter från Vipps. Nu återstår bara ett par val.',
    en: 'We’ve created a Tavo profile with your details from Vipps. There are just a couple of choices left.',
  },
  continue: buttonWords.continue,
  linked_account_vipps_title: {
    no: 'Nå kan du logge inn med Vipps',
    sv: 'Nu kan du logga in med Vipps',
    en: 'You can now log in with Vipps',
  },
  linked_account_vipps_description: {
    no: 'Vi har koblet Vipps til Tavo-profilen du allerede har med e-postadressen',
    sv: 'Vi har kopplat Vipps till den Tavo-profil som du redan har med e-postadressen',
    en: 'We’ve linked Vipps to the Tavo profile you already have with the email address',
  },
  ok: buttonWords.ok,
  join: {
    no: 'Ja takk, jeg vil bli medlem i Canopy',
    sv: 'Ja tack, jag vill bli medlem i Canopy',
    en: 'Yes, I would like to join Canopy',
  },
  already_member: {
    no: 'Du er allerede medlem.',
    sv: 'Du är redan medlem.',
    en: 'You are a member already.',
  },
  join_failed: {
    no: 'Vi fikk ikke meldt deg inn i Canopy. Prøv igjen fra menyen.',
    sv: 'Vi kunde inte registrera dig i Canopy. Försök igen från menyn.',
    en: 'We couldn’t sign you up for Canopy. Try again from the menu.',
  },
});
