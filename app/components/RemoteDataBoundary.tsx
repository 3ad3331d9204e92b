import { type ReactNode, Suspense, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { Key } from 'swr';
import { useRetryCount } from '../core/remoteData/failedReads';
import { useForgetFailure } from '../core/remoteData/useForgetFailure';
import { FallbackBoundary } from './FallbackBoundary';

interface RemoteDataBoundaryProps {
  /** Cache key of the data that the children wait for. */
  dataKey: Key;
  waiting: ReactNode;
  failed: ReactNode;
  children: ReactNode;
}

/** Limits loading and failure to one part of a screen. After a failure it loads again at every retry. */
export function RemoteDataBoundary({ dataKey, waiting, failed, children }: RemoteDataBoundaryProps) {
  const forgetFailure = useForgetFailure();
  const asked = useRetryCount();
  const [attempt, setAttempt] = useState(0);
  const tryAgain = useEffectEvent(() => {
    forgetFailure(dataKey);
    setAttempt((count) => count + 1);
  });
  // On the first render and at every retry.
  useLayoutEffect(() => tryAgain(), [asked]);
  return (
    <FallbackBoundary value={attempt} fallback={failed}>
      <Suspense fallback={waiting}>{children}</Suspense>
    </FallbackBoundary>
  );
}
