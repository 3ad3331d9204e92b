/** Routes that need data from the screen before them. Other tests open these. */
export const NEEDS_MORE = new Set([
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
