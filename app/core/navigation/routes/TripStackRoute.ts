export const TripStackRoute = {
  TRIP_DETAILS: 'TripDetails',
  TRIP_DETAILS_MAP: 'TripDetailsMap',
  CANCEL_TRIP: 'CancelTrip',
  CANCEL_TRIP_RESULT: 'CancelTripResult',
  COMPENSATION_AND_DISCOUNT_STACK: 'CompensationAndDiscountStack',
  ITINERARY_LIVE_MAP: 'ItineraryLiveMap',
} as const;

export type TripStackRoute = (typeof TripStackRoute)[keyof typeof TripStackRoute];
