import { getNsrCode } from '../legs/getNsrCode';
import type { AccommodationOnLeg, LegInGroup } from './LegInGroup';

/** The map of a train knows stops by their national codes, which those in Sweden lack. */
export const isOnSeatMap = ({ legMetadata }: Pick<LegInGroup, 'legMetadata'>): boolean =>
  legMetadata.mode === 'BUS' ||
  [legMetadata.fromExternalReferences, legMetadata.toExternalReferences].every(getNsrCode);

/** Whether travellers can pick the very seat. */
export const hasSeatMap = ({ seatMap, seatChoosing }: Pick<AccommodationOnLeg, 'seatMap' | 'seatChoosing'>): boolean =>
  Boolean(seatMap || seatChoosing?.seatMapAvailable);
