export const SeatReservationStackRoute = {
  SEAT_RESERVATION_DEPARTURES: 'SeatReservationDepartures',
  SEAT_CHOOSER_SCREEN: 'SeatChooserScreen',
  SPOT_RESERVATION_RECEIPT: 'SpotReservationReceiptScreen',
} as const;

export type SeatReservationStackRoute = (typeof SeatReservationStackRoute)[keyof typeof SeatReservationStackRoute];
