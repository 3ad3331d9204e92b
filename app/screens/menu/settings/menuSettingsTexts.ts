import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const menuSettingsTexts = createTextWithBundle({
  location: { no: 'Posisjon', sv: 'Position', en: 'Location' },
  cookies: { no: 'Informasjonskapsler', sv: 'Kakor', en: 'Cookies' },
  allowed: { no: 'Tillatt', sv: 'Tillåtet', en: 'Allowed' },
  not_allowed: { no: 'Ikke tillatt', sv: 'Inte tillåtet', en: 'Not allowed' },
  not_given: { no: 'Ikke valgt', sv: 'Inte valt', en: 'Not chosen' },
  accept_all_cookies: { no: 'Alle godtatt', sv: 'Alla godkända', en: 'All accepted' },
  statistics_and_analysis_cookies: {
    no: 'Statistikk og analyse',
    sv: 'Statistik och analys',
    en: 'Statistics and analysis',
  },
  marketing_cookies: { no: 'Markedsføring', sv: 'Marknadsföring', en: 'Marketing' },
  only_necessary_cookies: buttonWords.only_necessary,
  enable_location: {
    no: 'Slå på posisjon i telefonens innstillinger, så finner vi stoppene rundt deg.',
    sv: 'Slå på position i telefonens inställningar, så hittar vi hållplatserna runt dig.',
    en: 'Turn on location in the phone’s settings, and we find the stops around you.',
  },
  disable_location: {
    no: 'Du kan slå av posisjon i telefonens innstillinger.',
    sv: 'Du kan stänga av position i telefonens inställningar.',
    en: 'You can turn off location in the phone’s settings.',
  },
  enable_push: {
    no: 'Slå på varsler i telefonens innstillinger, så sier vi fra når noe skjer med reisen din.',
    sv: 'Slå på aviseringar i telefonens inställningar, så säger vi till när något händer med din resa.',
    en: 'Turn on notifications in the phone’s settings, and we tell you when something happens to your journey.',
  },
  disable_push: {
    no: 'Du kan slå av varsler i telefonens innstillinger.',
    sv: 'Du kan stänga av aviseringar i telefonens inställningar.',
    en: 'You can turn off notifications in the phone’s settings.',
  },
  cancel: buttonWords.cancel,
  go_to_settings: buttonWords.settings,
  christmas_spirit: { no: 'Julestemning', sv: 'Julstämning', en: 'Christmas spirit' },
  off: { no: 'Av', sv: 'Av', en: 'Off' },
  on: { no: 'På', sv: 'På', en: 'On' },
  app_version: { no: 'Appversjon', sv: 'Appversion', en: 'App version' },
});
