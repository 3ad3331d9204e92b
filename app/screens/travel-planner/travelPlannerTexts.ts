import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../../travel/legs/journeyWords';
import { livePositionModalTexts } from './details/livePositionModalTexts';

export const travelPlannerTexts = createTextWithBundle({
  choose_outbound: journeyWords.select_outward_journey,
  choose_return: journeyWords.select_return_journey,
  see_journey_in_map: { no: 'Se reisen i kart', sv: 'Visa resan på kartan', en: 'See journey in map' },
  ...livePositionModalTexts,
});
