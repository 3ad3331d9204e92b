import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { buildSettings } from '../../../platform/buildSettings';

const site = buildSettings.TAVO_NO_URL;
/** As travellers read it. */
export const domain = site.replace(/^https?:\/\/|\/.*$/g, '');
export const pages = {
  stepfare: { no: `${site}/stepfare`, en: `${site}/en/stepfare` },
  reis: { no: `${site}/reis`, en: `${site}/en/reis` },
  skyss: { no: `${site}/skyss-reiserabatt`, en: `${site}/en/skyss-travel-discount` },
};

const count = (more: string, one: string) => (number: number) => (number === 1 ? one : more);
const numbered = (more: string, one: string) => (number: number) => `${number} ${number === 1 ? one : more}`;
const toKroner = (number: number): string => `${number} kr`;

/** Of both discounts. */
export const rollingDiscountTexts = createTextWithBundle({
  discount: { no: 'Rabatt:', sv: 'Rabatt:', en: 'Discount:' },
  last_30_days: { no: 'De siste 30 dagene', sv: 'De senaste 30 dagarna', en: 'The last 30 days' },
  you_have_spent: { no: 'Du har brukt', sv: 'Du har använt', en: 'You have spent' },
  rebuy_for: { no: 'Kjøp billett for', sv: 'Köp biljett for', en: 'Buy ticket for' },
  loading_order: { no: 'Laster ordre', sv: 'Laddar beställningen', en: 'Loading order' },
  kr_with_count: { no: toKroner, sv: toKroner, en: toKroner },
});

export const rollingDiscountInfoBoxTexts = {
  REIS: createTextWithBundle({
    program_discount: { no: 'Reis-rabatt:', sv: 'Reis-rabatt:', en: 'Reis-discount:' },
    see_program_status: { no: 'Se status for Reis', sv: 'Se status för Reis', en: 'See Reis status' },
    hide_program_status: { no: 'Skjul status for Reis', sv: 'Dölj status för Reis', en: 'Hide Reis status' },
    you_will_get_program_discount: {
      no: 'Denne reisen starter din Reis-rabatt.',
      sv: 'Denna resa startar din Reis-rabatt. ',
      en: 'This journey starts your Reis discount.',
    },
  }),
  SKYSS: createTextWithBundle({
    program_discount: { no: 'Skyss reiserabatt', sv: 'Skyss reserabatt', en: 'Skyss travel discount' },
    see_program_status: {
      no: 'Se status for Skyss reiserabatt',
      sv: 'Se status för Skyss reserabatt',
      en: 'See Skyss Travel Discount status',
    },
    hide_program_status: {
      no: 'Skjul status for Skyss reiserabatt',
      sv: 'Dölj status för Skyss reserabatt',
      en: 'Hide Skyss Travel Discount status',
    },
    you_will_get_program_discount: {
      no: 'Dette billettkjøpet starter din Skyss reiserabatt.',
      sv: 'Detta biljettköp startar din Skyss-resarabatt.',
      en: 'This purchase starts your Skyss travel discount.',
    },
  }),
};

const overview = { no: 'Min oversikt', sv: 'Min översikt', en: 'My overview' };

export const rollingDiscountCardTexts = {
  REIS: createTextWithBundle({
    program_title: { no: 'Reis', sv: 'Reis', en: 'Reis' },
    overview,
    completed_trips_with_count: {
      no: count('fullførte reiser', 'fullført reise'),
      sv: count('genomförda resor', 'avslutad resa'),
      en: count('completed trips', 'completed trip'),
    },
  }),
  SKYSS: createTextWithBundle({
    program_title: { no: 'Skyss reiserabatt', sv: 'Skyss reserabatt', en: 'Skyss travel discount' },
    overview,
    completed_trips_with_count: {
      no: count('kjøpte billetter', 'kjøpt billett'),
      sv: count('köpta biljetter', 'köpt biljett'),
      en: count('tickets bought', 'ticket bought'),
    },
  }),
};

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

export const skyssDiscountNudgeTexts = createTextWithBundle({
  wizard_1: {
    no: 'Her ser du hvor mange billetter du har kjøpt de siste 30 dagene.',
    sv: 'Här ser du hur många biljetter du har köpt de senaste 30 dagarna.',
    en: 'Here you see how many tickets you have bought in the last 30 days.',
  },
  wizard_2: {
    no: 'Linjen viser hvor langt det er til den høyeste rabatten.',
    sv: 'Linjen visar hur långt det är till den högsta rabatten.',
    en: 'The line shows how far it is to the highest discount.',
  },
  wizard_3: {
    no: 'I oversikten står det hva du har brukt, og hvordan rabatten virker.',
    sv: 'I översikten står det vad du har betalat och hur rabatten fungerar.',
    en: 'The overview tells what you have spent, and how the discount works.',
  },
  wizard_accessibility_label: {
    no: 'Kortet viser billettene og rabatten din hos Skyss de siste 30 dagene. Trykk på det for å se mer.',
    sv: 'Kortet visar dina biljetter och din rabatt hos Skyss de senaste 30 dagarna. Tryck på det för att se mer.',
    en: 'The card shows your tickets and your discount with Skyss in the last 30 days. Press it to see more.',
  },
});
