import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';

/** The places of a bus belong to its ticket. */
export const isChangedByBooking = ({ accommodationType }: Pick<AccommodationOnLeg, 'accommodationType'>): boolean =>
  !accommodationType.toLowerCase().includes('bus');
