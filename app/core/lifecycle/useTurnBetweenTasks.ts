import { useEffect, useState } from 'react';
import { useIsScreenCovered } from '../navigation/openLayers';
import { useIsAtTabs } from '../navigation/useIsAtTabs';
import { useStartTurn } from './startTurns';

/**
 * Tells whether it is the turn of a question that can wait: it never covers what the traveller has open, such as a payment or
 * the ticket for an inspector.
 */
export function useTurnBetweenTasks(question: Parameters<typeof useStartTurn>[0], isWanted: boolean): boolean {
  const isAtTabs = useIsAtTabs();
  const isCovered = useIsScreenCovered();
  const [isAsking, setIsAsking] = useState(false); // then it covers the screen itself
  const canAsk = isWanted && (isAsking || (isAtTabs && !isCovered));
  const isTurn = useStartTurn(question, canAsk ? 'wanted' : 'none');
  useEffect(() => setIsAsking(isTurn), [isTurn]);
  return isWanted && isAsking;
}
