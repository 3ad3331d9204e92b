/** Routes that need data from the screen before them. Other tests open these. */
export const ROUTES_WITH_DATA = new Set([
  'TripStack',
  'RenewTicketStack',
  'SeatReservationStack',
  'TaxiRatingScreen',
  'TicketInspectionScreen',
  'IdTicketInspectionScreen',
  'RepeatPurchase',
  'RepeatPurchaseSingleTicket',
  'TravelPlannerItineraryDetails',
  'NetsTerminal',
]);
