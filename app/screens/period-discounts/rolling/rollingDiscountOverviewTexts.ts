import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { buildSettings } from '../../../platform/buildSettings';

const site = buildSettings.TAVO_NO_URL;
/** The address as shown to travellers. */
export const domain = site.replace(/^https?:\/\/|\/.*$/g, '');
export const pages = {
  stepfare: { no: `${site}/stepfare`, en: `${site}/en/stepfare` },
  reis: { no: `${site}/reis`, en: `${site}/en/reis` },
  skyss: { no: `${site}/skyss-reiserabatt`, en: `${site}/en/skyss-travel-discount` },
};

const numbered = (more: string, one: string) => (number: number) => `${number} ${number === 1 ? one : more}`;

export const rollingDiscountOverviewTexts = {
  REIS: createTextWithBundle({
    your_discount: {
      no: 'Din personlige rabatt:',
      sv: 'Din personliga rabatt:',
      en: 'Your personal discount:',
    },
    overview_info_text: {
      no: 'Reis er Vovavs rabattkonsept hvor du får en personlig rabatt basert på hvor ofte du har reist med enkeltbillett i Vovavs soner de siste 30 dagene.',
      sv: 'Reis är Vovavs rabattkoncept där du får en personlig rabatt baserat på hur ofta du har rest med en enkelbiljett i Vovavs zoner de senaste 30 dagarna.',
      en: 'Reis is Vovav’s discount scheme that gives you a personalised discount based on how frequently you have traveled using single tickets in Vovav’s zones over the past 30 days.',
    },
    you_have_finished: { no: 'Du har fullført', sv: 'Du har avslutad', en: 'You have finished' },
    trips_with_count: {
      no: numbered('reiser', 'reise'),
      sv: numbered('resor', 'resa'),
      en: numbered('trips', 'trip'),
    },
    read_more: {
      no: `Les alt om Reis på ${domain}`,
      sv: `Läs allt om Reis på ${domain}`,
      en: `Read all about Reis on ${domain}`,
    },
    faq_url: { no: pages.reis.no, sv: pages.reis.en, en: pages.reis.en },
  }),
  SKYSS: createTextWithBundle({
    your_discount: { no: 'Din rabatt:', sv: 'Din rabatt:', en: 'Your discount:' },
    overview_info_text: {
      no: 'Skyss reiserabatt beregnes ut ifra hvor mange billetter du har kjøpt de siste 30 dagene. Jo oftere du reiser, jo billigere blir det.',
      sv: 'Skyss reserabatt beräknas utifrån hur många biljetter du har köpt under de senaste 30 dagarna. Ju oftare du reser, desto billigare blir det.',
      en: 'Skyss travel discount is based on the number of single tickets you have purchased in the last 30 days. The more you travel, the cheaper it becomes.',
    },
    you_have_finished: { no: 'Du har kjøpt', sv: 'Du har köpt', en: 'You have purchased' },
    trips_with_count: {
      no: numbered('billetter', 'billett'),
      sv: numbered('biljetter', 'biljett'),
      en: numbered('tickets', 'ticket'),
    },
    read_more: {
      no: `Les alt om Skyss reiserabatt på ${domain}`,
      sv: `Läs allt om Skyss reserabatt på ${domain}`,
      en: `Read all about Skyss travel discount on ${domain}`,
    },
    faq_url: { no: pages.skyss.no, sv: pages.skyss.en, en: pages.skyss.en },
  }),
};
