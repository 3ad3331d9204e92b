import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const welcomeTexts = createTextWithBundle({
  welcome_header: { no: 'Velkommen til Tavo!', sv: 'Välkommen till Tavo!', en: 'Welcome to Tavo!' },
  welcome_text: {
    no: 'Med Tavo skal det være lett å reise miljøvennlig fra der du er til dit du skal.',
    sv: 'Med Tavo ska det vara lätt att resa miljövänligt från där du är till dit du ska.',
    en: 'With Tavo, it should be easy to travel environmentally friendly from where you are to where you are going.',
  },
  login: buttonWords.log_in,
  create_profile: { no: 'Opprett profil', sv: 'Skapa profil', en: 'Create profile' },
  continue_without_login: {
    no: 'Fortsett uten å logge inn',
    sv: 'Fortsätt utan att logga in',
    en: 'Continue without logging in',
  },
});

export const loginDrawerTexts = createTextWithBundle({
  login_with: { no: 'Logg inn med', sv: 'Logga in med', en: 'Log in with' },
  continue_with: { no: 'Fortsett med', sv: 'Fortsätt med', en: 'Continue with' },
  login: buttonWords.log_in,
  create_profile: { no: 'Lag profil med', sv: 'Skapa profil med', en: 'Create profile with' },
  continue: buttonWords.continue,
  continue_without_login: {
    no: 'Fortsett uten å logge inn',
    sv: 'Fortsätt utan att logga in',
    en: 'Continue without logging in',
  },
  email: { no: 'E-post', sv: 'E-post', en: 'E-mail' },
  header: { no: 'En bedre opplevelse', sv: 'En bättre upplevelse', en: 'A better experience' },
  description: {
    no: 'For å kjøpe billetter, legge til favoritter og holde deg oppdatert om reisene dine må du være logget inn.',
    sv: 'För att köpa biljetter, lägga till favoriter och hålla dig uppdaterad om dina resor måste du vara inloggad.',
    en: 'To buy tickets, add favourites and stay up to date on your travels, you must be logged in.',
  },
});

export const locationStepTexts = createTextWithBundle({
  header: { no: 'Reis fra der du er', sv: 'Res från där du är', en: 'Travel from where you are' },
  body_text: {
    no: 'Med posisjonen din finner vi nærmeste stopp og de neste avgangene derfra.',
    sv: 'Med din position hittar vi närmaste hållplats och nästa avgångar därifrån.',
    en: 'With your position we find the nearest stop and its next departures.',
  },
  enable_location: { no: 'Slå på posisjon', sv: 'Slå på position', en: 'Turn on location' },
  skip: { no: 'Hopp over', sv: 'Hoppa över', en: 'Skip' },
  skip_label: { no: 'Hopp over til neste steg', sv: 'Hoppa över till nästa steg', en: 'Skip to next step' },
});

export const notificationStepTexts = createTextWithBundle({
  keep_updated: {
    no: 'Få viktig informasjon i sanntid!',
    sv: 'Få viktig information i realtid!',
    en: 'Get important information in real time!',
  },
  body_text: {
    no: 'Vi vil gjerne få sende deg varsler, så du får vite om forsinkelser, avvik og annet om reisene dine.',
    sv: 'Vi vill gärna få skicka aviseringar till dig, så att du får veta om förseningar, avvikelser och annat om dina resor.',
    en: 'To keep you updated about delays, deviations and other information about your journeys, we would like access to send you notifications.',
  },
  enable_notification: { no: 'Slå på varsler', sv: 'Slå på aviseringar', en: 'Turn on notifications' },
  skip: { no: 'Hopp over', sv: 'Hoppa över', en: 'Skip' },
  skip_label: { no: 'Hopp over til neste steg', sv: 'Hoppa över till nästa steg', en: 'Skip to next step' },
});

export const cookieStepTexts = createTextWithBundle({
  header: {
    no: 'Hjelp oss å gjøre appen bedre!',
    sv: 'Hjälp oss att göra appen bättre!',
    en: 'Help us improve the app!',
  },
  body: {
    no: 'Vi bruker informasjonskapsler for at appen skal virke, for å se hvordan den brukes, og for relevant markedsføring i andre tjenester og sosiale medier.',
    sv: 'Vi använder kakor för att appen ska fungera, för att se hur den används och för relevant marknadsföring i andra tjänster och sociala medier.',
    en: 'We use cookies to ensure that the app works, analyze usage, and provide relevant marketing through other services, including social media.',
  },
  accept_all: { no: 'Godta alle', sv: 'Godkänn alla', en: 'Accept all' },
  only_necessary: buttonWords.only_necessary,
  customise: buttonWords.customise,
  link_text: { no: 'Les mer om informasjonskapsler', sv: 'Läs mer om kakor', en: 'Read more about cookies' },
});

export const closingStepTexts = createTextWithBundle({
  have_a_nice_trip: {
    no: 'God tur.\nHver reise teller!',
    sv: 'Trevlig resa.\nVarje resa räknas!',
    en: 'Enjoy your trip.\nEvery journey counts!',
  },
  where_are_you_travelling: { no: 'Hvor skal du reise?', sv: 'Vart ska du resa?', en: 'Where are you travelling to?' },
});
