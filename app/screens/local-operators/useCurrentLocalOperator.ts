import { useState } from 'react';
import type { LocalLoadable } from '../../core/remoteData/LocalLoadable';
import type { Loadable } from '../../core/state/useLoadable';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import { getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage, isLoading } from './preselectedOperator';

/** The operator whose tickets a screen sells. It follows the phone's position until the traveller has made a choice. */
export function useCurrentLocalOperator<Operator extends { id: string }>(
  operators: Loadable<Operator[]>,
  atPosition: Loadable<OperatorFilter | undefined>,
  stored: Loadable<Operator | undefined>,
  storeOperator: (operator: Operator) => void,
  presetOperator?: Operator,
) {
  const [keptOperator, setKeptOperator] = useState(presetOperator);
  const operator =
    keptOperator ?? getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage(operators, atPosition, stored);
  const getLoadable = (): LocalLoadable<Operator> => {
    if (operator) return { state: 'hasValue', content: operator };
    return { state: isLoading(operators, atPosition, stored) ? 'loading' : 'hasNoValue' };
  };
  return {
    currentOperatorLoadable: getLoadable(),
    /** For a choice by hand, which is also where the next visit begins. */
    updateCurrentOperator(chosen: Operator) {
      setKeptOperator(chosen);
      storeOperator(chosen);
    },
    /** What the traveller has chosen or is paying for belongs to this operator: it stays, wherever the phone goes. */
    keepCurrentOperator: () => setKeptOperator(operator),
  };
}
