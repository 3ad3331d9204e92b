import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

/** The questions, their answers, and the cards that lead to them. */
export const appSurveyTexts = createTextWithBundle({
  app_survey_banner_title: {
    no: 'Hjelp oss å lage en bedre app',
    sv: 'Hjälp oss göra appen bättre',
    en: 'Help us make a better app',
  },
  app_survey_banner_subtitle: {
    no: 'Svar på seks korte spørsmål. Det tar to minutter.',
    sv: 'Svara på sex korta frågor. Det tar två minuter.',
    en: 'Answer six short questions. It takes two minutes.',
  },
  app_survey_start_button: { no: 'Start', sv: 'Starta', en: 'Start' },
  app_survey_banner_thank_you_title: {
    no: 'Takk for at du vil hjelpe!',
    sv: 'Tack för att du vill hjälpa till!',
    en: 'Thank you for wanting to help!',
  },
  app_survey_banner_thank_you_subtitle: {
    no: 'Vi tar kontakt når vi har noe nytt å prøve.',
    sv: 'Vi hör av oss när vi har något nytt att testa.',
    en: 'We get in touch when there is something new to try.',
  },
  stars_title: { no: 'Hva synes du om appen?', sv: 'Vad tycker du om appen?', en: 'What do you think of the app?' },
  stars_subtitle: { no: 'Fem stjerner er best.', sv: 'Fem stjärnor är bäst.', en: 'Five stars are best.' },
  usage_title: {
    no: 'Hva bruker du appen mest til?',
    sv: 'Vad använder du appen mest till?',
    en: 'What do you use the app for most?',
  },
  usage_subtitle: { no: 'Velg opptil tre.', sv: 'Välj högst tre.', en: 'Choose up to three.' },
  find: { no: 'Finne reiser', sv: 'Hitta resor', en: 'Finding journeys' },
  buy: { no: 'Kjøpe billetter', sv: 'Köpa biljetter', en: 'Buying tickets' },
  show: { no: 'Vise billetten', sv: 'Visa biljetten', en: 'Showing the ticket' },
  follow: { no: 'Følge toget', sv: 'Följa tåget', en: 'Following the train' },
  other: { no: 'Annet', sv: 'Annat', en: 'Something else' },
  finding_title: { no: 'Finne en reise', sv: 'Hitta en resa', en: 'Finding a journey' },
  buying_title: { no: 'Kjøpe en billett', sv: 'Köpa en biljett', en: 'Buying a ticket' },
  travelling_title: { no: 'Underveis', sv: 'På väg', en: 'On the way' },
  rating_subtitle: { no: '1 er dårligst, 5 er best.', sv: '1 är sämst, 5 är bäst.', en: '1 is worst, 5 is best.' },
  search_easy: { no: 'Søket er enkelt', sv: 'Sökningen är enkel', en: 'The search is easy' },
  search_right: {
    no: 'Jeg finner den reisen jeg vil ha',
    sv: 'Jag hittar den resa jag vill ha',
    en: 'I find the journey I want',
  },
  buying_fast: { no: 'Det går fort å kjøpe', sv: 'Det går snabbt att köpa', en: 'Buying is quick' },
  price_clear: { no: 'Prisen er tydelig', sv: 'Priset är tydligt', en: 'The price is clear' },
  ticket_at_hand: {
    no: 'Billetten er lett å finne fram',
    sv: 'Biljetten är lätt att ta fram',
    en: 'The ticket is at hand',
  },
  delays_told: { no: 'Jeg får vite om forsinkelser', sv: 'Jag får veta om förseningar', en: 'I hear about delays' },
  more_title: { no: 'Har du mer på hjertet?', sv: 'Har du något mer att säga?', en: 'Anything else on your mind?' },
  next_button: buttonWords.next,
  title_step: { no: 'Steg', sv: 'Steg', en: 'Step' },
  title_of: { no: 'av', sv: 'av', en: 'of' },
  rating_button_dont_know: { no: 'Vet ikke', sv: 'Vet inte', en: 'Don’t know' },
  free_text_no: buttonWords.no,
  free_text_yes: buttonWords.yes,
  free_text_placeholder: { no: 'Skriv her …', sv: 'Skriv här …', en: 'Write here …' },
  send_button: buttonWords.continue,
  thank_you_title: { no: 'Takk for hjelpen!', sv: 'Tack för hjälpen!', en: 'Thank you for your help!' },
  agree_to_contact: {
    no: 'Dere kan kontakte meg om svarene mine',
    sv: 'Ni får kontakta mig om mina svar',
    en: 'You may contact me about my answers',
  },
  sign_up_as_tester: {
    no: 'Jeg vil være med og prøve nye ting i appen',
    sv: 'Jag vill vara med och testa nya saker i appen',
    en: 'I want to help testing new things in the app',
  },
  send_answers: { no: 'Send svarene', sv: 'Skicka svaren', en: 'Send my answers' },
  sending_failed: {
    no: 'Vi klarte ikke å sende svarene. Prøv igjen.',
    sv: 'Vi kunde inte skicka svaren. Försök igen.',
    en: 'We couldn’t send your answers. Try again.',
  },
});
