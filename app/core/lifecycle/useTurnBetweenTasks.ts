import { useEffect, useState } from 'react';
import { useIsScreenCovered } from '../navigation/openLayers';
import { useIsAtTabs } from '../navigation/useIsAtTabs';
import { useStartTurn } from './startTurns';

/** Whether the traveller has nothing open that a question could cover, such as a payment or the ticket for an inspector. */
export function useIsBetweenTasks(): boolean {
  const isAtTabs = useIsAtTabs();
  const isCovered = useIsScreenCovered();
  return isAtTabs && !isCovered;
}

/** Tells whether it is the turn of a question that can wait: it comes up between two tasks only. */
export function useTurnBetweenTasks(question: Parameters<typeof useStartTurn>[0], isWanted: boolean): boolean {
  const isBetweenTasks = useIsBetweenTasks();
  const [isAsking, setIsAsking] = useState(false); // then it covers the screen itself
  const isTurn = useStartTurn(question, isWanted && (isAsking || isBetweenTasks) ? 'wanted' : 'none');
  useEffect(() => setIsAsking(isTurn), [isTurn]);
  return isWanted && isAsking;
}
