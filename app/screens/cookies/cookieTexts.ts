import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { cookiePages } from '../../platform/buildSettings';

export const cookieTexts = createTextWithBundle({
  help: {
    no: 'Hjelp oss å gjøre appen bedre!',
    sv: 'Hjälp oss att göra appen bättre!',
    en: 'Help us improve the app!',
  },
  description: {
    no: 'Vi bruker informasjonskapsler for at appen skal virke, for å se hvordan den brukes, og for relevant markedsføring.',
    sv: 'Vi använder kakor för att appen ska fungera, för att se hur den används och för relevant marknadsföring.',
    en: 'We use cookies to make the app work, to see how it is used, and for relevant marketing.',
  },
  read_more: {
    no: 'Les mer om informasjonskapsler',
    sv: 'Läs mer om kakor',
    en: 'Read more about cookies',
  },
  read_more_url: { no: cookiePages.norway.no, sv: cookiePages.sweden.sv, en: cookiePages.norway.en },
  accept_all: { no: 'Godta alle', sv: 'Godkänn alla', en: 'Accept all' },
  only_necessary: buttonWords.only_necessary,
  customise: buttonWords.customise,
  customise_cookies: { no: 'Tilpass informasjonskapsler', sv: 'Anpassa kakor', en: 'Customise cookies' },
  you_can_choose: {
    no: 'Du velger selv hvilke informasjonskapsler vi får bruke.',
    sv: 'Du väljer själv vilka kakor vi får använda.',
    en: 'You choose which cookies we may use.',
  },
  learn_more_about_cookies: {
    no: 'Lær mer om informasjonskapsler',
    sv: 'Lär dig mer om kakor',
    en: 'Learn more about cookies',
  },
  necessary_cookies: { no: 'Nødvendige', sv: 'Nödvändiga', en: 'Necessary' },
  necessary_cookies_description: {
    no: 'Uten dem virker ikke appen. De kan ikke slås av.',
    sv: 'Utan dem fungerar inte appen. De kan inte stängas av.',
    en: 'The app doesn’t work without them. They can’t be turned off.',
  },
  statistics_and_analysis_cookies: {
    no: 'Statistikk og analyse',
    sv: 'Statistik och analys',
    en: 'Statistics and analysis',
  },
  statistics_and_analysis_cookies_description: {
    no: 'Viser oss hvordan appen brukes, så vi kan gjøre den bedre.',
    sv: 'Visar oss hur appen används, så att vi kan göra den bättre.',
    en: 'Show us how the app is used, so that we can improve it.',
  },
  marketing_cookies: { no: 'Markedsføring', sv: 'Marknadsföring', en: 'Marketing' },
  marketing_cookies_description: {
    no: 'Lar oss vise deg relevante tilbud, også i andre tjenester og sosiale medier.',
    sv: 'Låter oss visa dig relevanta erbjudanden, även i andra tjänster och sociala medier.',
    en: 'Let us show you relevant offers, also in other services and on social media.',
  },
  marketing_cookies_link_text: {
    no: 'Slik brukes opplysningene til markedsføring',
    sv: 'Så används uppgifterna för marknadsföring',
    en: 'How the information is used for marketing',
  },
  accept_selected: { no: 'Godta valgte', sv: 'Godkänn valda', en: 'Accept selected' },
});
