import { AccommodationType } from '../../../../../travel/offers/AccommodationType';
import type { AccommodationOnLeg, LegInGroup } from '../../../../../travel/offers/LegInGroup';

const BUS_ACCOMMODATIONS: string[] = [AccommodationType.SEAT_SELECTION_BUS, AccommodationType.BUSINESS_BUS];

export const isBusAccommodation = ({ accommodationType }: AccommodationOnLeg): boolean =>
  BUS_ACCOMMODATIONS.includes(accommodationType);

/** On a bus with one kind of place, the seat is all that is left to choose. */
export const shouldOpenSeatMapForBusAutomatically = (
  { availableAccommodations }: LegInGroup,
  accommodation: AccommodationOnLeg,
  isSeatMapAvailable: boolean,
): boolean =>
  availableAccommodations.filter(({ soldOut }) => !soldOut).length === 1 &&
  isBusAccommodation(accommodation) &&
  isSeatMapAvailable;
