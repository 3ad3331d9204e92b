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

/** Loaded lazily, because the home screen shouldn't wait for the code of a purchase. */
const LazyDrawer = lazyScreen(
  () => import('./StepfareRebuyTripDrawer') as unknown as Promise<{ StepfareRebuyTripDrawer: ComponentType }>,
  'StepfareRebuyTripDrawer',
);

/** Explains once why the app asks for the position. Only on phones whose settings the app can open. */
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

/** Buys the next ticket of a period. Needs an earlier ticket that tells the stations and the passenger. */
export function StepfareRebuyButton({ period }: { period: StepfarePeriod }) {
  const known = useBoughtSingleTickets().filter(({ mode }) => mode !== LegMode.UNKNOWN);
  const rebuyItem = getRebuyTicketForHolder(known, period);
  const { status, requestLocationPermission } = useLocationAuthorization();
  const { showAlert } = useAlertState();
  // Only mounted while visible, because it tracks the traveller's position.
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

/** After this failure, the next press tries again. */
function NotLoaded({ onFail }: { onFail: () => void }) {
  const tellFailure = useEffectEvent(onFail);
  useEffect(() => {
    renewFailedScreens();
    tellFailure();
  }, []);
  return null;
}
