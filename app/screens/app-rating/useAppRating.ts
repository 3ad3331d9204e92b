import { trackEventToGA } from '../../core/analytics/trackEventToGA';
import { APP_STORE_URLS } from '../../core/device/appStoreUrls';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import type { Navigation } from '../../core/navigation/useNavigation';
import { askForStoreReview } from '../../platform/storeReview';
import { canAskForAppRating, storeNewAppRatingImpression } from './appRatingRules';

/** Names of the events by which each caller tells its questions from the others'. */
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

/** Shows the store's own question, if the traveller may be asked. The callback hears whether it was shown. */
async function rateOnlyNative(eventName?: string, callback?: (isSuccess: boolean) => void): Promise<void> {
  const isSuccess = (await canAskForAppRating()) && (await askForStoreReview(APP_STORE_URLS.tavo));
  if (isSuccess) {
    await storeNewAppRatingImpression(true);
    if (eventName) trackEventToGA(eventName);
  }
  callback?.(isSuccess);
}

/** Asks on a screen of our own first, whose consent leads to the store's question. */
async function rateWithModal(navigation: Navigation, options: AppRatingScreenParams): Promise<void> {
  if (await canAskForAppRating()) navigation.navigate(MainAppRoute.APP_RATING_SCREEN, options);
}

/** When to ask, each caller decides. */
export const appRating = { storeNewAppRatingImpression, rateOnlyNative, rateWithModal };

export const useAppRating = () => appRating;
