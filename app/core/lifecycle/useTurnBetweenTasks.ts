import { useEffect, useState } from 'react';
import { useIsBetweenTasks } from '../navigation/betweenTasks';
import { useStartTurn } from './startTurns';

/** Returns whether a question that can wait may be shown: only when the traveller isn't in the middle of something. */
export function useTurnBetweenTasks(question: Parameters<typeof useStartTurn>[0], isWanted: boolean): boolean {
  const isBetweenTasks = useIsBetweenTasks();
  const [isAsking, setIsAsking] = useState(false); // the question itself then covers the screen
  const isTurn = useStartTurn(question, isWanted && (isAsking || isBetweenTasks) ? 'wanted' : 'none');
  useEffect(() => setIsAsking(isTurn), [isTurn]);
  return isWanted && isAsking;
}
