import { createTextWithBundle } from '../core/texts/createTextWithBundle';

export const shellTexts = createTextWithBundle({
  repeat_purchase: { no: 'Gjenta kjøp', sv: 'Upprepa köp', en: 'Buy again' },
  vovav_season_ticket: { no: 'Vovav periodebillett', sv: 'Vovav periodbiljett', en: 'Vovav season ticket' },
  home: { no: 'Hjem', sv: 'Hem', en: 'Home' },
  search_and_buy: { no: 'Søk og kjøp', sv: 'Sök och köp', en: 'Search and buy' },
});
