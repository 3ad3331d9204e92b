import { createTextWithBundle } from '../core/texts/createTextWithBundle';
import { featureWords } from '../core/texts/featureWords';
import { ticketWords } from '../travel/trips/ticketWords';

export const shellTexts = createTextWithBundle({
  repeat_purchase: ticketWords.buy_again,
  vovav_season_ticket: { no: 'Vovav periodebillett', sv: 'Vovav periodbiljett', en: 'Vovav season ticket' },
  home: { no: 'Hjem', sv: 'Hem', en: 'Home' },
  search_and_buy: featureWords.search_and_buy,
  not_finished: { no: 'Du er ikke ferdig her', sv: 'Du är inte klar här', en: 'You haven’t finished here' },
  what_would_go: {
    no: 'Åpner du noe annet nå, mister du det du har fylt ut og valgt.',
    sv: 'Öppnar du något annat nu förlorar du det du har fyllt i och valt.',
    en: 'If you open something else now, you’ll lose what you have filled in and chosen.',
  },
  stay_here: { no: 'Bli her', sv: 'Stanna här', en: 'Stay here' },
  open_anyway: { no: 'Åpne likevel', sv: 'Öppna ändå', en: 'Open anyway' },
});
