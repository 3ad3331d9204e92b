import { type ComponentProps, type ComponentType, Suspense, useEffect } from 'react';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { lazyScreen, renewFailedScreens } from '../../../core/navigation/lazyScreen';
import type { TicketInspectionContainer } from './TicketInspectionContainer';

type SheetProps = ComponentProps<typeof TicketInspectionContainer>;

/** The code for drawing codes is large and would delay the first screen. */
const LazySheet = lazyScreen(
  () => import('../inspectionScreens') as unknown as Promise<{ TicketInspectionContainer: ComponentType }>,
  'TicketInspectionContainer',
);

export const preloadOlderTicketSheet = LazySheet.preload;

/** The inspection sheet for older tickets, for use on screens of the start bundle. */
export const OlderTicketSheet = (props: SheetProps) =>
  props.ticket ? (
    <FallbackBoundary value={props.isVisible} fallback={<NotLoaded />}>
      <Suspense fallback={null}>
        <LazySheet {...props} />
      </Suspense>
    </FallbackBoundary>
  ) : null;

/** Lets the next press try again. */
function NotLoaded() {
  useEffect(renewFailedScreens, []);
  return null;
}
