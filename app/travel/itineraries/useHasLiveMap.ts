import { isToCome } from '../../core/navigation/screensToCome';
import { useFeatureFlag } from '../../core/toggles/featureToggles';

/** Whether a journey's map shows where its train is. */
export const useHasLiveMap = (): boolean => useFeatureFlag('show-live-map') && !isToCome('ItineraryLiveMap');
