import { useAtomValue } from 'jotai';
import { lazy, Suspense } from 'react';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { currentAudioAtom } from './currentAudio';
import type { PlayBarProps } from './PlayBarProps';

const SmallPlayer = lazy(() => import('../canopyScreens').then((file) => ({ default: file.SmallPlayer })));

/** The small player at the bottom of a screen. Its code loads once something has been played. */
export const PlayBar = (props: PlayBarProps) =>
  useAtomValue(currentAudioAtom) ? (
    <FallbackBoundary fallback={null}>
      <Suspense fallback={null}>
        <SmallPlayer {...props} />
      </Suspense>
    </FallbackBoundary>
  ) : null;
