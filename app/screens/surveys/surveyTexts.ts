import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const surveyTexts = createTextWithBundle({
  rate_to_star: {
    no: (stars: number) => `${stars} av 5 stjerner`,
    sv: (stars: number) => `${stars} av 5 stjärnor`,
    en: (stars: number) => `${stars} of 5 stars`,
  },
  next_button: { no: 'Neste', sv: 'Nästa', en: 'Next' },
  title_step: { no: 'Steg', sv: 'Steg', en: 'Step' },
  title_of: { no: 'av', sv: 'av', en: 'of' },
  rating_button_dont_know: { no: 'Vet ikke', sv: 'Vet inte', en: 'Don’t know' },
  free_text_no: { no: 'Nei', sv: 'Nej', en: 'No' },
  free_text_yes: { no: 'Ja', sv: 'Ja', en: 'Yes' },
  free_text_placeholder: { no: 'Skriv her …', sv: 'Skriv här …', en: 'Write here …' },
  send_button: { no: 'Fortsett', sv: 'Fortsätt', en: 'Continue' },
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
