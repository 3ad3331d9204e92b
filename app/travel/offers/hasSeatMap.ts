import { getNsrCode } from '../legs/getNsrCode';
import type { AccommodationOnLeg, LegInGroup } from './LegInGroup';

/** A train's seat map needs the stops' codes in the national register, which stops in Sweden lack. */
export const isOnSeatMap = ({ legMetadata }: Pick<LegInGroup, 'legMetadata'>): boolean =>
  legMetadata.mode === 'BUS' ||
  [legMetadata.fromExternalReferences, legMetadata.toExternalReferences].every(getNsrCode);

/** Whether travellers can pick their exact seat. */
export const hasSeatMap = ({ seatMap, seatChoosing }: Pick<AccommodationOnLeg, 'seatMap' | 'seatChoosing'>): boolean =>
  Boolean(seatMap || seatChoosing?.seatMapAvailable);
