import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';

/** On buses, the ticket decides the accommodation. */
export const canChooseAccommodation = ({ accommodationType }: Pick<AccommodationOnLeg, 'accommodationType'>): boolean =>
  !accommodationType.toLowerCase().includes('bus');
