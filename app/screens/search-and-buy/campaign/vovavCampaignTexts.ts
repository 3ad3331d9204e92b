import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const vovavCampaignTexts = createTextWithBundle({
  campaign_price: {
    no: 'Kampanje på 30-dagersbillett i Vovav Sone 1!',
    sv: 'Kampanj på 30-dagarsbiljett i Vovav Zon 1!',
    en: 'Campaign on 30-day ticket in Vovav Zone 1!',
  },
  go_to_purchase: { no: 'Gå til kjøp', sv: 'Gå till köp', en: 'Go to purchase' },
  popup_heading: {
    no: 'Kampanje på 30-dagersbillett i Vovav Sone 1!',
    sv: 'Kampanj på 30-dagarsbiljett i Vovav Zon 1!',
    en: 'Campaign on 30-day ticket in Vovav Zone 1!',
  },
  popup_text: {
    no: 'Fra 21.august t.o.m. 15. september får du 30-dagersbilletter i Vovav Sone 1 til en rabattert pris.',
    sv: 'Från 21 augusti till 15 september kan du köpa 30-dagarsbiljetter i Vovav zon 1 till rabatterat pris.',
    en: 'You can buy discounted 30-day tickets in Vovav Zone 1 from 21 August to 15 September.',
  },
  buy_ticket: { no: 'Kjøp billett', sv: 'Köp biljett', en: 'Buy ticket' },
  maybe_later: { no: 'Kanskje senere', sv: 'Kanske senare', en: 'Maybe later' },
  read_more: buttonWords.read_more,
});
