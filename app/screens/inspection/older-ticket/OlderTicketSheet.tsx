import { type ComponentProps, type ComponentType, Suspense, useEffect } from 'react';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { lazyScreen, renewFailedScreens } from '../../../core/navigation/lazyScreen';
import type { TicketInspectionContainer } from './TicketInspectionContainer';

type SheetProps = ComponentProps<typeof TicketInspectionContainer>;

/** Drawing codes takes much code, which the first screen must not wait for. */
const LazySheet = lazyScreen(
  () => import('../inspectionScreens') as unknown as Promise<{ TicketInspectionContainer: ComponentType }>,
  'TicketInspectionContainer',
);

export const preloadOlderTicketSheet = LazySheet.preload;

/** The sheet of older tickets for screens that are there from the start. */
export const OlderTicketSheet = (props: SheetProps) =>
  props.ticket ? (
    <FallbackBoundary value={props.isVisible} fallback={<NotLoaded />}>
      <Suspense fallback={null}>
        <LazySheet {...props} />
      </Suspense>
    </FallbackBoundary>
  ) : null;

/** The next press tries again. */
function NotLoaded() {
  useEffect(renewFailedScreens, []);
  return null;
}
