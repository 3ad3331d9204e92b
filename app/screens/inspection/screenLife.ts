import { useEffect } from 'react';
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

/** As long as the screen is shown no picture of it can be taken or, where that can't be prevented, is frowned upon. */
export function useBlockScreenshots(): void {
  const { showAlert } = useAlertState();
  const isShown = useIsScreenInFront();
  useEffect(() => {
    if (!isShown) return;
    blockScreenshotsOnAndroid().catch(doNothingAndReturnUndefined);
    const stop = followScreenshots(() => showAlert({ defaultText: inspectionTexts('screenshot_not_allowed') }));
    return () => {
      stop();
      unblockScreenshotsOnAndroid().catch(doNothingAndReturnUndefined);
    };
  }, [showAlert, isShown]);
}

/** A reader held to the phone would bring up the wallet over the code. */
export function useSuppressApplePay(): void {
  useEffect(() => void suppressApplePay().catch(doNothingAndReturnUndefined), []);
}

/** Full light while the screen is shown; the traveller's own on leaving it and while the app is in the background. */
export function useFullBrightness(): void {
  const isShown = useIsScreenInFront();
  useEffect(() => {
    if (!isShown) return;
    let own: number | undefined;
    let isWanted = true;
    const brighten = async () => {
      own ??= await getScreenBrightness();
      if (isWanted && AppState.currentState === 'active') setScreenBrightness(1);
    };
    const restore = () => own !== undefined && setScreenBrightness(own);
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
  }, [isShown]);
}
