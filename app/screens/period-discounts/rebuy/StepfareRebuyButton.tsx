import { type ComponentType, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { Linking } from 'react-native';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { lazyScreen, renewFailedScreens } from '../../../core/navigation/lazyScreen';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Button } from '../../../design-system/Button';
import { LegMode } from '../../../travel/legs/LegMode';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { useLocationAuthorization } from '../../../travel/places/position/locationPermission';
import { useBoughtSingleTickets } from '../../../travel/recent-purchases/rebuySingleTickets';
import { getRebuyTicketForHolder } from './rebuyDirections';
import {
  getStorageStateForRebuyLadderfareLocationSettings,
  permissionsPrompt,
  setStorageStateHiddenForRebuyLadderfareLocationSettings,
} from './rebuyLocationSettings';
import type { StepfareRebuyTripDrawerProps } from './StepfareRebuyTripDrawer';
import { stepfareCardActionTexts as text } from './stepfareCardActionTexts';

/** The card stands on the home screen, which must not wait for a purchase. */
const LazyDrawer = lazyScreen(
  () => import('./StepfareRebuyTripDrawer') as unknown as Promise<{ StepfareRebuyTripDrawer: ComponentType }>,
  'StepfareRebuyTripDrawer',
);

/** Tells once, where the phone has settings to open, what the refused position would be good for. */
async function explainPosition(): Promise<void> {
  const isExplained = await Promise.resolve(getStorageStateForRebuyLadderfareLocationSettings()).catch(
    doNothingAndReturnUndefined,
  );
  if (isExplained !== null || !Linking.openSettings) return;
  setStorageStateHiddenForRebuyLadderfareLocationSettings(true);
  await new Promise<void>((resolve) => {
    const openSettings = () => {
      Linking.openSettings().catch(doNothingAndReturnUndefined);
      resolve();
    };
    permissionsPrompt(openSettings, resolve);
  });
}

/** Buys the next ticket of a period, once one has been bought that tells between which places and for whom. */
export function StepfareRebuyButton({ period }: { period: StepfarePeriod }) {
  const known = useBoughtSingleTickets().filter(({ mode }) => mode !== LegMode.UNKNOWN);
  const rebuyItem = getRebuyTicketForHolder(known, period);
  const { status, requestLocationPermission } = useLocationAuthorization();
  const { showAlert } = useAlertState();
  // It follows the traveller's position, so it is there only while it is seen.
  const [drawer, setDrawer] = useState<'open' | 'closing'>();
  const hasTicket = rebuyItem !== undefined;
  useEffect(() => {
    if (hasTicket) LazyDrawer.preload();
  }, [hasTicket]);
  if (!rebuyItem) return null;

  const open = async () => {
    if (status === 'denied') await explainPosition();
    else if (status === 'notDetermined') void requestLocationPermission();
    setDrawer('open');
  };
  const fail = () => {
    setDrawer(undefined);
    showAlert({ defaultText: text('error_message') });
  };
  const drawerProps: StepfareRebuyTripDrawerProps = {
    isVisible: drawer === 'open',
    onClose: () => setDrawer('closing'),
    onGone: () => setDrawer(undefined),
    period,
    rebuyItem,
  };
  return (
    <>
      <Button variant="primary" size="md" marginTop={2} onPress={open}>
        {text('buy_next_ticket')}
      </Button>
      {drawer ? (
        <FallbackBoundary fallback={<NotLoaded onFail={fail} />}>
          <Suspense fallback={null}>
            <LazyDrawer {...drawerProps} />
          </Suspense>
        </FallbackBoundary>
      ) : null}
    </>
  );
}

/** The next press tries again. */
function NotLoaded({ onFail }: { onFail: () => void }) {
  const tellFailure = useEffectEvent(onFail);
  useEffect(() => {
    renewFailedScreens();
    tellFailure();
  }, []);
  return null;
}
