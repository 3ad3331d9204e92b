import type { AccommodationOnLeg } from './LegInGroup';

/** The app can't show seat maps yet, so no place counts as having one. */
const canShowSeatMaps: boolean = false;

/** Whether travellers can pick the very seat. */
export const hasSeatMap = ({ seatMap, seatChoosing }: AccommodationOnLeg): boolean =>
  canShowSeatMaps && Boolean(seatMap || seatChoosing?.seatMapAvailable);
