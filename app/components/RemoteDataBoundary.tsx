import { type ReactNode, Suspense, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { Key } from 'swr';
import { useAttempt } from '../core/remoteData/failedReads';
import { useForgetFailure } from '../core/remoteData/useForgetFailure';
import { FallbackBoundary } from './FallbackBoundary';

interface RemoteDataBoundaryProps {
  /** Of the data that the content waits for. */
  dataKey: Key;
  waiting: ReactNode;
  failed: ReactNode;
  children: ReactNode;
}

/** Keeps the waiting and failing of one part from the rest of its screen. What failed is tried again at each occasion. */
export function RemoteDataBoundary({ dataKey, waiting, failed, children }: RemoteDataBoundaryProps) {
  const forgetFailure = useForgetFailure();
  const asked = useAttempt();
  const [attempt, setAttempt] = useState(0);
  const tryAgain = useEffectEvent(() => {
    forgetFailure(dataKey);
    setAttempt((count) => count + 1);
  });
  // At the first drawing and at each call for another try.
  useLayoutEffect(() => tryAgain(), [asked]);
  return (
    <FallbackBoundary value={attempt} fallback={failed}>
      <Suspense fallback={waiting}>{children}</Suspense>
    </FallbackBoundary>
  );
}
