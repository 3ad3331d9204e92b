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

/** Some operators have different IDs in the place search and in ticket sales. */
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
 * The preselected operator: the one at the phone's position or, without a position, the last chosen one. Undefined if
 * tickets for the operator at the position aren't on sale here.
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

/** True until all sources have answered or one has failed. */
export const isLoading = (...sources: [Loadable<unknown>, Loadable<unknown>, Loadable<unknown>]): boolean =>
  !sources.every(hasValue) && !sources.some(hasError);
