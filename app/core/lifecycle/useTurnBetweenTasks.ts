import { useEffect, useState } from 'react';
import { useIsBetweenTasks } from '../navigation/betweenTasks';
import { useStartTurn } from './startTurns';

/** Tells whether it is the turn of a question that can wait: it comes up between two tasks only. */
export function useTurnBetweenTasks(
  question: Parameters<typeof useStartTurn>[0],
  isWanted: boolean,
  isNeededToBuy = false,
): boolean {
  const isBetweenTasks = useIsBetweenTasks(isNeededToBuy);
  const [isAsking, setIsAsking] = useState(false); // then it covers the screen itself
  const isTurn = useStartTurn(question, isWanted && (isAsking || isBetweenTasks) ? 'wanted' : 'none');
  useEffect(() => setIsAsking(isTurn), [isTurn]);
  return isWanted && isAsking;
}
