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

// A link can open another screen over the ticket, which stays below it.

/** Holds as long as any screen wants it: the next one comes before the last has gone. */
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

/** As long as the screen is shown no picture of it can be taken or, where that can't be prevented, is frowned upon. */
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

/** A reader held to the phone would bring up the wallet over the code. */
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
    own = undefined; // the traveller may change it meanwhile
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

/** Full light while the screen is shown; the traveller's own on leaving it and while the app is in the background. */
export function useFullBrightness(): void {
  const isShown = useIsScreenInFront();
  useEffect(() => (isShown ? lightUp() : undefined), [isShown]);
}
