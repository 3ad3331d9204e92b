import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';
import { domain, pages } from '../rolling/rollingDiscountOverviewTexts';

export const discountAgreementsTexts = createTextWithBundle({
  discount_agreements: { no: 'Mine rabattordninger', sv: 'Mina rabattprogram', en: 'My discount agreements' },
  empty_state_title: { no: 'Oi, her var det tomt', sv: 'Oi, här var det tomt', en: 'Oh, there is nothing here' },
  no_discount_agreements: {
    no: 'Du har ingen rabattopptjening med Stepfare eller Reis.',
    sv: 'Du har ingen intjänad rabatt med Stepfare eller Reis.',
    en: 'You have no accumulated discount with Stepfare or Reis.',
  },
  no_discount_agreements_including_skyss: {
    no: 'Du har ingen rabattopptjening med Stepfare, Reis eller Skyss reiserabatt.',
    sv: 'Du har ingen intjänad rabatt med Stepfare, Reis eller Skyss reserabatt.',
    en: 'You have no accumulated discount with Stepfare, Reis or Skyss travel discount.',
  },
  not_loaded: {
    no: 'Noen av rabattordningene dine kunne ikke hentes.',
    sv: 'Några av dina rabattprogram kunde inte hämtas.',
    en: 'Some of your discount agreements couldn’t be loaded.',
  },
  drag_to_refresh: requestWords.drag_to_refresh,
  last_updated: { no: 'Sist oppdatert:', sv: 'Senast uppdaterat', en: 'Last updated:' },
  ladderfare_read_more_text: {
    no: `Les mer om Stepfare på ${domain}`,
    sv: `Läs mer om Stepfare på ${domain}`,
    en: `Read more about Stepfare on ${domain}`,
  },
  reis_read_more_text: {
    no: `Les mer om Reis fra Vovav på ${domain}`,
    sv: `Läs mer om Reis från Vovav på ${domain}`,
    en: `Read more about Reis from Vovav on ${domain}`,
  },
  skyss_discount_read_more_text: {
    no: `Les mer om Skyss reiserabatt på ${domain}`,
    sv: `Läs mer om Skyss reserabatt på ${domain}`,
    en: `Read more about Skyss travel discount on ${domain}`,
  },
  ladderfare_read_more_link: { no: pages.stepfare.no, sv: pages.stepfare.no, en: pages.stepfare.en },
  reis_read_more_link: { no: pages.reis.no, sv: pages.reis.en, en: pages.reis.en },
  skyss_discount_read_more_link: { no: pages.skyss.no, sv: pages.skyss.en, en: pages.skyss.en },
});
