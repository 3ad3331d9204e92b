import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { featureWords } from '../../core/texts/featureWords';

export const modalHeaderTexts = createTextWithBundle({
  close: buttonWords.close,
  taxi: featureWords.book_taxi,
  ruter: { no: 'Vovav-billett', sv: 'Vovav-biljett', en: 'Vovav Tickets' },
  travel_planner: { no: 'Finn reise', sv: 'Hitta resa', en: 'Find journey' },
  beta: { no: 'Beta', sv: 'Beta', en: 'Beta' },
  new: { no: 'Nyhet', sv: 'Nyhet', en: 'New' },
  login_header_text: {
    no: 'Logg inn for å bestille taxi',
    sv: 'Logga in för att boka taxi',
    en: 'Log in to order a taxi',
  },
});
