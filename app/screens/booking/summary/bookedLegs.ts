import moment from 'moment-timezone';
import { isLegBergensbanen } from '../../../travel/legs/isLegBergensbanen';
import type { BookedLeg } from '../../../travel/orders/journeyRecords';

export function isSingleLegBergensbanen(legs?: Pick<BookedLeg, 'originalLeg'>[]): boolean {
  const [leg, ...others] = legs ?? [];
  return leg !== undefined && others.length === 0 && isLegBergensbanen(getServiceLineId(leg));
}

export const getServiceLineId = ({ originalLeg }: Pick<BookedLeg, 'originalLeg'>): string | undefined =>
  'line' in originalLeg ? originalLeg.line?.serviceLineId : undefined;

export const isLegTrain = ({ mode }: { mode: string }): boolean => mode === 'TRAIN';

interface GroupState {
  group?: { legsInGroup: { legId: string }[]; saleSource?: string | null } | undefined;
}

/** Whether a leg is sold by the system of the operator's own buses. */
export const isTurnitJourney = ({ legId }: { legId: string }, groupStates: GroupState[]): boolean =>
  groupStates.find(({ group }) => group?.legsInGroup.some((leg) => leg.legId === legId))?.group?.saleSource ===
  'TURNIT_OFFER';

export const sortByDepartureAscending = (one?: string, other?: string): number =>
  one && other ? Math.sign(moment(one).valueOf() - moment(other).valueOf()) : 0;
