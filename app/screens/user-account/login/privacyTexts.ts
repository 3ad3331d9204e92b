import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { buildSettings } from '../../../platform/buildSettings';

const site = buildSettings.TAVO_NO_URL;

export const privacyTexts = createTextWithBundle({
  my_data_header: { no: 'Mine data', sv: 'Mina data', en: 'My data' },
  my_data_text: {
    no: 'Du har rett til å se hvilke opplysninger vi har om deg, og til å få dem rettet eller slettet.',
    sv: 'Du har rätt att se vilka uppgifter vi har om dig och att få dem rättade eller raderade.',
    en: 'You have the right to see what information we hold about you, and to have it corrected or deleted.',
  },
  my_data_egress_text: {
    no: 'Les om innsyn i dataene dine',
    sv: 'Läs om hur du begär ut dina uppgifter',
    en: 'Read about requesting your data',
  },
  privacy_header: { no: 'Personvern', sv: 'Integritet', en: 'Privacy' },
  privacy_text: {
    no: 'I personvernerklæringen står det hvilke opplysninger vi samler inn, hva vi bruker dem til og hvor lenge vi lagrer dem.',
    sv: 'I vår integritetspolicy står det vilka uppgifter vi samlar in, vad vi använder dem till och hur länge vi sparar dem.',
    en: 'Our privacy policy explains what information we collect, what we use it for and how long we keep it.',
  },
  privacy_egress_text: { no: 'Personvernerklæring', sv: 'Integritetspolicy', en: 'Privacy policy' },
  privacy_egress_url: { no: `${site}/personvern`, sv: `${site}/personvern`, en: `${site}/en/privacy` },
  privacy_egress_url_sverige: {
    no: `${site}/se/integritet`,
    sv: `${site}/se/integritet`,
    en: `${site}/se/en/privacy`,
  },
  user_profiling_custom_content_header: {
    no: 'Tilpasset innhold',
    sv: 'Anpassat innehåll',
    en: 'Personalised content',
  },
  user_profiling_custom_content_text: {
    no: 'Vi kan bruke opplysninger om hvordan du reiser og bruker appen, til å vise innhold og tilbud som passer for deg.',
    sv: 'Vi kan använda uppgifter om hur du reser och använder appen för att visa innehåll och erbjudanden som passar dig.',
    en: 'We may use information about how you travel and use the app to show content and offers that suit you.',
  },
  user_profiling_custom_content_egress_text: {
    no: 'Les mer om tilpasset innhold',
    sv: 'Läs mer om anpassat innehåll',
    en: 'Read more about personalised content',
  },
  user_profiling_custom_content_egress_url: {
    no: `${site}/tilpasset-innhold`,
    sv: `${site}/tilpasset-innhold`,
    en: `${site}/en/personalised-content`,
  },
  delete_profile_header: { no: 'Slette profilen', sv: 'Radera profilen', en: 'Deleting your profile' },
  delete_profile_link_text: { no: 'Slett profilen min', sv: 'Radera min profil', en: 'Delete my profile' },
});
