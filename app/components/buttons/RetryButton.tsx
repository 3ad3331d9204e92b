import { atom, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { Button, type ButtonProps } from '../../design-system/Button';
import { commonButtonTexts } from './commonButtonTexts';

interface RetryButtonProps extends Omit<ButtonProps, 'children' | 'onPress' | 'isLoading'> {
  onRetry: () => void;
  /** For failures that stay visible during the retry. */
  isRetrying?: boolean | undefined;
}

/** Minimum time in milliseconds to show the press, even if the retry fails at once. */
const SHORTEST_LOADING = 600;

const lastPressAtom = atom(0);

/** A button that repeats a failed request. */
export function RetryButton({ onRetry, isRetrying = false, ...props }: RetryButtonProps) {
  const store = useStore();
  // A retry that fails at once replaces this button with a new one, which must still show the press.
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
