import { useState } from 'react';
import type { LocalLoadable } from '../../core/remoteData/LocalLoadable';
import type { Loadable } from '../../core/state/useLoadable';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import { getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage, isLoading } from './preselectedOperator';

interface OperatorOptions<Operator> {
  /** Set by the previous screen. */
  presetOperator?: Operator | undefined;
  /** True while its tickets are being bought: then it no longer follows the position. */
  isHeld?: boolean;
}

/** The operator whose tickets a screen sells. It follows the phone's position until the traveller has made a choice. */
export function useCurrentLocalOperator<Operator extends { id: string }>(
  operators: Loadable<Operator[]>,
  atPosition: Loadable<OperatorFilter | undefined>,
  stored: Loadable<Operator | undefined>,
  storeOperator: (operator: Operator) => void,
  { presetOperator, isHeld = false }: OperatorOptions<Operator> = {},
) {
  const [keptOperator, setKeptOperator] = useState(presetOperator);
  const followed = getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage(operators, atPosition, stored);
  const [latest, setLatest] = useState(followed);
  if (!isHeld && latest !== followed) setLatest(followed);
  const operator = keptOperator ?? (isHeld ? latest : followed);
  const getLoadable = (): LocalLoadable<Operator> => {
    if (operator) return { state: 'hasValue', content: operator };
    return { state: isLoading(operators, atPosition, stored) ? 'loading' : 'hasNoValue' };
  };
  return {
    currentOperatorLoadable: getLoadable(),
    /** For a manual choice, which is also stored for the next visit. */
    updateCurrentOperator(chosen: Operator) {
      setKeptOperator(chosen);
      storeOperator(chosen);
    },
    /** Call this when the traveller chooses something for this operator. */
    keepCurrentOperator: () => setKeptOperator(operator),
  };
}
