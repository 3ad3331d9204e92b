export const TravelPlannerStackRoute = {
  TRAVEL_PLANNER_SEARCH: 'TravelPlannerSearchScreen',
  TRAVEL_PLANNER_ITINERARY_DETAILS_MAP: 'TravelPlannerItineraryDetailsMap',
  ITINERARY_LIVE_MAP: 'ITINERARYLiveMap',
  TRAVEL_PLANNER_ITINERARY_DETAILS: 'TravelPlannerItineraryDetailsV3',
  TRAFFIC_MESSAGES: 'TrafficMessages',
  LEG_SITUATION_MESSAGES: 'LegSituationMessages',
} as const;

export type TravelPlannerStackRoute = (typeof TravelPlannerStackRoute)[keyof typeof TravelPlannerStackRoute];
