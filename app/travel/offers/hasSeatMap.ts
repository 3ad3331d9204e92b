import type { AccommodationOnLeg } from './LegInGroup';

/** Whether travellers can pick the very seat. */
export const hasSeatMap = ({ seatMap, seatChoosing }: Pick<AccommodationOnLeg, 'seatMap' | 'seatChoosing'>): boolean =>
  Boolean(seatMap || seatChoosing?.seatMapAvailable);
