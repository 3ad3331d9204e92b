import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { featureWords } from '../../core/texts/featureWords';
import type { FeedbackOriginId } from './form/FeedbackOriginId';

/** Texts that need a value are functions. */
export const feedbackTexts = createTextWithBundle({
  give_feedback: { no: 'Gi oss tilbakemelding', sv: 'Ge oss feedback', en: 'Send us some feedback' },
  help_and_contact: { no: 'Hjelp og kontakt', sv: 'Hjälp och kontakt', en: 'Help and contact' },
  feedback_text: {
    no: (subject: string) => `Har du ris eller ros for ${subject}, trykk her for å gi tilbakemelding.`,
    sv: (subject: string) => `Har du ris eller ros för ${subject}, tryck här för att ge feedback.`,
    // "the app" already has an article
    en: (subject: string) =>
      `If you would like to praise or criticise the ${subject.replace(/^the /, '')}, tap here to give feedback.`,
  },
  give_app_feedback: {
    no: (subject: string) => `Gi tilbakemelding om ${subject}`,
    sv: (subject: string) => `Ge feedback om ${subject}`,
    en: (subject: string) => `Give feedback on ${subject}`,
  },
  canopy: featureWords.canopy,
  canopy_screen: { no: '«Canopy»-siden', sv: 'sidan ”Canopy”', en: '«Canopy»-screen' },
  buying_process: { no: 'kjøpsprosessen', sv: 'köpprocessen', en: 'buying process' },
  favorite_searches: featureWords.favourites,
  the_app: { no: 'appen', sv: 'appen', en: 'the app' },
  customer_service_text: {
    no: 'Har du kommentarer eller spørsmål som du trenger svar på, ta kontakt med kundeservice.',
    sv: 'Har du kommentarer eller frågor som du behöver svar på, kontakta kundservice.',
    en: 'If you have any comments or questions that you need answers to, please get in touch with Customer Service.',
  },
  navigate_to_help: {
    no: 'Slik kontakter du kundeservice',
    sv: 'Så kontaktar du kundservice',
    en: 'How to contact Customer Service',
  },
  get_feedback_error: {
    no: 'Vi klarte ikke å hente skjemaet. Prøv igjen senere!',
    sv: 'Vi kunde inte hämta formuläret. Försök igen senare!',
    en: 'We were not able to load the feedback form, please try again later!',
  },
  UNHAPPY: { no: 'Dårlig', sv: 'Dåligt', en: 'Bad' },
  HAPPY: { no: 'Bra', sv: 'Bra', en: 'Good' },
  NEUTRAL: { no: 'Nøytral', sv: 'Neutral', en: 'Neutral' },
  send_feedback: { no: 'Send tilbakemelding', sv: 'Skicka feedback', en: 'Send feedback' },
  current_rating_missing: {
    no: 'Velg en vurdering før du går videre.',
    sv: 'Välj ett betyg innan du går vidare.',
    en: 'Please choose a rating before continuing.',
  },
  text_required_but_empty: {
    no: 'Skriv en tekst før du går videre.',
    sv: 'Skriv en text innan du går vidare.',
    en: 'Please write a text before continuing.',
  },
  feedback_text_input_placeholder: {
    no: 'Fortell oss gjerne hva du synes …',
    sv: 'Berätta gärna vad du tycker …',
    en: 'Feel free to tell us what you think ...',
  },
  something_went_wrong: {
    no: 'Noe gikk galt. Prøv igjen. ',
    sv: 'Något gick fel. Försök igen. ',
    en: 'Something went wrong. Try again. ',
  },
  thank_you_for_feedback: {
    no: 'Takk for tilbakemeldingen!',
    sv: 'Tack för din feedback!',
    en: 'We appreciate the feedback!',
  },
  completed_feedback_text: {
    no: (subject: string) => `Vi setter stor pris på alle innspill. De hjelper oss å gjøre ${subject} enda bedre.`,
    sv: (subject: string) => `Vi uppskattar alla synpunkter. De hjälper oss att göra ${subject} ännu bättre.`,
    en: (subject: string) => `We greatly appreciate all feedback. It helps us make ${subject} even better.`,
  },
  completed_with_customer_service: {
    no: 'Vi kan dessverre ikke svare på denne henvendelsen. ',
    sv: 'Tyvärr kan vi inte svara på det här meddelandet. ',
    en: 'Unfortunately, we are unable to respond to this inquiry. ',
  },
  do_you_want_to_rate_too: {
    no: (store: string) => `Vil du vurdere oss i ${store} også?`,
    sv: (store: string) => `Vill du betygsätta oss i ${store} också?`,
    en: (store: string) => `Would you like to rate us in the ${store} as well? `,
  },
  search_and_buy: featureWords.search_and_buy,
  search_and_buy_screen: { no: '«Søk og kjøp»-siden', sv: 'sidan ”Sök och köp”', en: '«Search and buy»-screen' },
});

const subjects: Partial<
  Record<
    FeedbackOriginId,
    ['canopy_screen' | 'buying_process' | 'favorite_searches', 'canopy' | 'buying_process' | 'favorite_searches']
  >
> = {
  loyalty: ['canopy_screen', 'canopy'],
  receipt: ['buying_process', 'buying_process'],
  'multimodal-receipt': ['buying_process', 'buying_process'],
  'favorite-searches': ['favorite_searches', 'favorite_searches'],
};

/** The subject of the feedback, for use in a sentence. */
export const getInlineDescriptionForFeedbackType = (originId: FeedbackOriginId): string =>
  feedbackTexts(subjects[originId]?.[0] ?? 'the_app');

/** The subject of the feedback, for use on a button. */
export const getShortDescriptionForFeedbackType = (originId: FeedbackOriginId): string =>
  feedbackTexts(subjects[originId]?.[1] ?? 'the_app');
