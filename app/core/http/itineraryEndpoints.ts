import { buildSettings } from '../../platform/buildSettings';
import { urlPath } from './urlPath';

export const itineraryBaseUrl = `${buildSettings.BASE_URL}/itinerary`;

const planner = `${itineraryBaseUrl}/api/travel-planner`;

export const endpoints = {
  fillrate: () => `${itineraryBaseUrl}/api/fillrate/batch`,
  serviceJourney: () => `${planner}/service-journey`,
  stationList: () => `${itineraryBaseUrl}/api/stops`,
  stopList: () => `${itineraryBaseUrl}/api/local-operators/stop-places?operator=VOVAV&operator=KOLUMBUS&operator=SKYSS`,
  stopPlaceJourneys: () => `${planner}/stop-place/journeys`,
  trainPositions: () => `${planner}/train-positions`,
  travelPlannerLegAlternatives: (itineraryId: string, legId: string) =>
    urlPath`${planner}/itineraries/${itineraryId}/legs/${legId}/alternatives`,
  travelPlannerReplaceItineraryFromAlternative: (itineraryId: string, legId: string) =>
    urlPath`${planner}/itineraries/${itineraryId}/legs/${legId}/replace`,
  travelPlannerSearch: () => `${planner}/search`,
  travelPlannerRefreshThroughLegs: () => `${planner}/itineraries/find-by-ids?updateWithRealtime=true`,
};
