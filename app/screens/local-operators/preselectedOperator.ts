import { hasError, hasValue } from '../../core/remoteData/LocalLoadable';
import type { Loadable } from '../../core/state/useLoadable';
import {
  mapFromLocalOperatorInBookingToOperatorFilter,
  mapFromSeasonTicketOperatorInBookingToOperatorFilter,
} from '../../travel/operators/mapToOperatorFilter';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';

interface AnyOperator {
  id: string;
}

/** Some operators go by another name in the search for places than in the sale of tickets. */
const getNames = (id: string): string[] => [
  id,
  mapFromLocalOperatorInBookingToOperatorFilter(id),
  mapFromSeasonTicketOperatorInBookingToOperatorFilter(id),
];

export const getOperatorFromOperatorFilter = <Operator extends AnyOperator>(
  operators: Operator[],
  operatorFilter: OperatorFilter,
): Operator | undefined => operators.find(({ id }) => getNames(id).includes(operatorFilter));

/**
 * The operator that a purchase begins with: the one at the phone's position or, without a position, the one chosen last
 * time. Where another company than those on sale runs the traffic there is none.
 */
export function getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage<Operator extends AnyOperator>(
  operators: Loadable<Operator[]>,
  atPosition: Loadable<OperatorFilter | undefined>,
  stored: Loadable<Operator | undefined>,
): Operator | undefined {
  if (!hasValue(operators) || !hasValue(atPosition) || !hasValue(stored)) return undefined;
  return operators.contents.length > 0 && atPosition.contents
    ? getOperatorFromOperatorFilter(operators.contents, atPosition.contents)
    : stored.contents;
}

/** Until there is an answer from all of them, or a failure that leaves nothing to wait for. */
export const isLoading = (...sources: [Loadable<unknown>, Loadable<unknown>, Loadable<unknown>]): boolean =>
  !sources.every(hasValue) && !sources.some(hasError);
