import { atom, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { Button, type ButtonProps } from '../../design-system/Button';
import { commonButtonTexts } from './commonButtonTexts';

interface RetryButtonProps extends Omit<ButtonProps, 'children' | 'onPress' | 'isLoading'> {
  onRetry: () => void;
  /** For a failure that stays in sight while it is tried again. */
  isRetrying?: boolean | undefined;
}

/** Milliseconds for which a press shows, however soon the next failure comes. */
const SHORTEST_LOADING = 600;

const lastPressAtom = atom(0);

/** Asks again for what could not be had. */
export function RetryButton({ onRetry, isRetrying = false, ...props }: RetryButtonProps) {
  const store = useStore();
  // What fails again at once is drawn anew: the press shows on the button that has taken the place of the pressed one.
  const [isPressed, setIsPressed] = useState(() => Date.now() - store.get(lastPressAtom) < SHORTEST_LOADING);
  useEffect(() => {
    if (!isPressed) return;
    const timer = setTimeout(() => setIsPressed(false), SHORTEST_LOADING);
    return () => clearTimeout(timer);
  }, [isPressed]);
  const retry = () => {
    store.set(lastPressAtom, Date.now());
    setIsPressed(true);
    onRetry();
  };
  return (
    <Button variant="secondary" size="md" {...props} isLoading={isPressed || isRetrying} onPress={retry}>
      {commonButtonTexts('try_again')}
    </Button>
  );
}
