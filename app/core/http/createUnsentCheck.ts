import { hasUserInternetAtom, onReturnOfNetwork } from '../lifecycle/networkState';
import { appStore } from '../state/appStore';
import { isNetworkError } from './TavoError';

/**
 * Call it before a request. The returned function tells whether the request failed without being sent, because the
 * phone has been offline ever since. After any other network error the backend may have received it.
 */
export function createUnsentCheck(): (error: unknown) => boolean {
  let isOffline = !appStore.get(hasUserInternetAtom);
  if (isOffline) {
    const stop = onReturnOfNetwork(() => {
      isOffline = false;
      stop();
    });
  }
  return (error) => isOffline && isNetworkError(error);
}
