import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { livePositionModalTexts } from './details/livePositionModalTexts';

export const travelPlannerTexts = createTextWithBundle({
  choose_outbound: { no: 'Velg utreise', sv: 'Välj utresa', en: 'Select outward journey' },
  choose_return: { no: 'Velg retur', sv: 'Välj återresa', en: 'Select return journey' },
  see_journey_in_map: { no: 'Se reisen i kart', sv: 'Visa resan på kartan', en: 'See journey in map' },
  ...livePositionModalTexts,
});
