import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { buildSettings } from '../../../platform/buildSettings';

export const onBoardMenuTexts = createTextWithBundle({
  welcome: { no: 'Velkommen om bord', sv: 'Välkommen ombord', en: 'Welcome aboard' },
  meny_information: {
    no: `Småsulten? Skrubbsulten? I kaféen finner du varme og kalde retter, og et variert utvalg drikke. Se menyen på ${buildSettings.WEB_DOMAIN}.`,
    sv: `Sugen? Svältande? I caféet kan du välja mellan både varma och kalla rätter, och ett varierat utbud av drycker. Se menyn på ${buildSettings.WEB_DOMAIN}.`,
    en: `Peckish? Starving? In the café you will find hot and cold dishes, and a varied selection of drinks. See the menu at ${buildSettings.WEB_DOMAIN}.`,
  },
});
