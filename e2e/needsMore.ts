/** These routes show what the screen before them hands over; the journeys that have it open them. */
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
