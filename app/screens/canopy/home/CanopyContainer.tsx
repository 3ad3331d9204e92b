import { lazy, Suspense } from 'react';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import type { CanopyContainerProps } from './CanopyContainerProps';

const CanopySection = lazy(() => import('../canopyScreens').then((file) => ({ default: file.CanopySection })));

/** The home screen's section of downloaded papers and sound. Its code loads for members alone. */
export const CanopyContainer = (props: CanopyContainerProps) => (
  <FallbackBoundary fallback={null}>
    <Suspense fallback={null}>
      <CanopySection {...props} />
    </Suspense>
  </FallbackBoundary>
);
