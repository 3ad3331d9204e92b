import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useAlertState } from '../../components/dialogs/useAlertState';
import {
  blockScreenshotsOnAndroid,
  getScreenBrightness,
  setScreenBrightness,
  suppressApplePay,
  unblockScreenshotsOnAndroid,
} from '../../core/device/hostBridge';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { followScreenshots } from '../../platform/followScreenshots';
import { useIsScreenInFront } from '../../platform/useIsScreenInFront';
import { inspectionTexts } from './inspectionTexts';

// A link can open another screen over the ticket, so these hooks check that the screen is in front.

/** Shared between screens, because the next screen opens before the last has closed. */
function share(begin: () => () => void): () => () => void {
  let holders = 0;
  let end = () => {};
  return () => {
    holders += 1;
    if (holders === 1) end = begin();
    return () => {
      holders -= 1;
      if (holders === 0) end();
    };
  };
}

const blockScreenshots = share(() => {
  blockScreenshotsOnAndroid().catch(doNothingAndReturnUndefined);
  return () => void unblockScreenshotsOnAndroid().catch(doNothingAndReturnUndefined);
});

/** Prevents screenshots while the screen is shown. Where that is impossible, it shows a warning after a screenshot. */
export function useBlockScreenshots(): void {
  const { showAlert } = useAlertState();
  const isShown = useIsScreenInFront();
  useEffect(() => {
    if (!isShown) return;
    const unblock = blockScreenshots();
    const stop = followScreenshots(() => showAlert({ defaultText: inspectionTexts('screenshot_not_allowed') }));
    return () => {
      stop();
      unblock();
    };
  }, [showAlert, isShown]);
}

export function useIsAppStateInactive(): boolean {
  const [isInactive, setIsInactive] = useState(false);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) =>
      setIsInactive(state === 'inactive' || state === 'background'),
    );
    return () => subscription.remove();
  }, []);
  return isInactive;
}

/** Near a card reader, the wallet would otherwise open over the code. */
export function useSuppressApplePay(): void {
  useEffect(() => void suppressApplePay().catch(doNothingAndReturnUndefined), []);
}

const lightUp = share(() => {
  let own: number | undefined;
  let isWanted = true;
  const brighten = async () => {
    own ??= await getScreenBrightness();
    if (isWanted && AppState.currentState === 'active') setScreenBrightness(1);
  };
  const restore = () => {
    if (own !== undefined) setScreenBrightness(own);
    own = undefined; // the traveller may change it before the next time
  };
  brighten().catch(doNothingAndReturnUndefined);
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') brighten().catch(doNothingAndReturnUndefined);
    else if (state === 'background') restore();
  });
  return () => {
    isWanted = false;
    subscription.remove();
    restore();
  };
});

/** Full brightness while the screen is shown. Restores the old value on leaving it and in the background. */
export function useFullBrightness(): void {
  const isShown = useIsScreenInFront();
  useEffect(() => (isShown ? lightUp() : undefined), [isShown]);
}
