import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const delayNoticeTexts = createTextWithBundle({
  estimated_departure_time: {
    no: 'Forventet avgangstid',
    sv: 'Förväntad avgångstid',
    en: 'Expected departure time',
  },
  estimated_departure_time_info: {
    no: 'Estimatet kan endres hvis toget kjører inn forsinkelsen. Ved mindre forsinkelser anbefaler vi derfor at du møter opp til opprinnelig avgangstid.',
    sv: 'Uppskattningen kan ändras om tåget hämtar in förseningen. För mindre förseningar rekommenderar vi därför att du dyker upp till den ursprungliga avgångstiden.',
    en: 'The estimate may change if the train can make up time for the delay. In the event of minor delays, we therefore recommend that you show up to the original departure time.',
  },
  estimated_uncertain_departure_time: {
    no: 'Usikker avgangstid',
    sv: 'Osäker avgångstid',
    en: 'Uncertain departure time',
  },
  estimated_uncertain_departure_time_info: {
    no: 'Vi vet ikke ennå hvor forsinket avgangen blir, så møt opp i god tid.',
    sv: 'Vi vet ännu inte hur sent avgången blir, så kom i god tid.',
    en: 'We don’t yet know how late the departure will be, so arrive ahead of time.',
  },
});
