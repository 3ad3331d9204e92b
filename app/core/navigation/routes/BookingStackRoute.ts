export const BookingStackRoute = {
  GROUP_SELECTION: 'GroupSelectionScreen',
  ACCOMMODATION_SELECTION: 'AccommodationSelectionScreen',
  ADDON_SELECTION: 'AddonReservationScreen',
  WHEELCHAIR_INFORMATION: 'WheelchairInformationScreen',
  CONTACT_INFORMATION: 'ContactInformationScreen',
  SUMMARY: 'SummaryScreen',
  LADDERFARE_OVERVIEW: 'BookingStackLadderfareOverview',
  PERSONNEL_TICKET: 'PersonnelTicketScreen',
  DISCOUNT_AGREEMENTS_STACK: 'DicountAgreementStack',
} as const;

export type BookingStackRoute = (typeof BookingStackRoute)[keyof typeof BookingStackRoute];
