import { trackEventToGA } from '../../core/analytics/trackEventToGA';
import { APP_STORE_URLS } from '../../core/device/appStoreUrls';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import type { Navigation } from '../../core/navigation/useNavigation';
import { askForStoreReview } from '../../platform/storeReview';
import { canAskForAppRating, storeNewAppRatingImpression } from './appRatingRules';

/** Event names, which differ by caller. */
export interface AppRatingAnalyticEvents {
  openedFrom: string;
  clickedYesSuccess: string;
  clickedYesFail: string;
  clickedNo: string;
}

export interface AppRatingScreenParams {
  header?: string;
  text?: string;
  analyticEvents: AppRatingAnalyticEvents;
  fullScreen?: boolean;
}

/** Shows the store's rating dialog if the traveller may be asked. `callback` receives whether it was shown. */
async function rateOnlyNative(eventName?: string, callback?: (isSuccess: boolean) => void): Promise<void> {
  const isSuccess = (await canAskForAppRating()) && (await askForStoreReview(APP_STORE_URLS.tavo));
  if (isSuccess) {
    await storeNewAppRatingImpression(true);
    if (eventName) trackEventToGA(eventName);
  }
  callback?.(isSuccess);
}

/** Asks on the app's own screen first. If the traveller agrees, the store's dialog follows. */
async function rateWithModal(navigation: Navigation, options: AppRatingScreenParams): Promise<void> {
  if (await canAskForAppRating()) navigation.navigate(MainAppRoute.APP_RATING_SCREEN, options);
}

/** Each caller decides when to ask. */
export const appRating = { storeNewAppRatingImpression, rateOnlyNative, rateWithModal };

export const useAppRating = () => appRating;
