import { lazy, Suspense } from 'react';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import type { CanopyContainerProps } from './CanopyContainerProps';

const CanopySection = lazy(() => import('../canopyScreens').then((file) => ({ default: file.CanopySection })));

/** The section for downloads on the home screen. Its code loads only for members. */
export const CanopyContainer = (props: CanopyContainerProps) => (
  <FallbackBoundary fallback={null}>
    <Suspense fallback={null}>
      <CanopySection {...props} />
    </Suspense>
  </FallbackBoundary>
);
