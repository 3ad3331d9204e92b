import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useClearHiddenTickerMessageIds } from '../../components/messages/tickerMessages';
import { useConsentSettings } from '../../core/consents/consentSettings';
import { clearUserStateFromAsyncStorage as resetHomeScreenSettings } from '../../core/home-settings/SettingsState';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { resetAllNudgeKeys } from '../../design-system/nudgeStorage';
import { resetVovavCampaignCard, resetVovavCampaignPopup } from '../../travel/period-products/closedVovavCampaign';
import { resetHasSeenTaxidOnboarding } from '../../travel/taxi/seenTaxiOnboarding';
import { clearUserStateFromAsyncStorage as resetSwedishRegionPrompt } from '../home/header/closedSwedishRegionPrompt';
import { resetPlatformMarkingPopup } from '../home/platform-popup/closedPlatformMarkingPopup';
import { clearUserStateFromAsyncStorage as resetOnboarding } from '../onboarding/seenOnboarding';
import { clearHasClosedCSATAsyncStorage } from '../surveys/satisfaction/closedCSAT';
import { bookmarkedItineraryAtom } from '../travel-planner/details/bookmark/bookmarkedItinerary';
import { showNewBadgeOnPlatformButton } from '../trip/leg-cards/platform-marking/showNewBadgeOnPlatformButton';
import { clearCouponDataFromAsyncStorage } from './clearCouponDataFromAsyncStorage';

/** Clears everything stored by earlier visits, so that the next start is like the first. */
export function useResetCache(): () => void {
  const clearHiddenTickerMessageIds = useClearHiddenTickerMessageIds();
  const setBookmark = useSetAtom(bookmarkedItineraryAtom);
  const setIsPlatformButtonNew = useSetAtom(showNewBadgeOnPlatformButton);
  const { resetConsents } = useConsentSettings();
  return () => {
    clearHiddenTickerMessageIds();
    setBookmark(RESET);
    setIsPlatformButtonNew(RESET);
    resetConsents();
    for (const reset of storedFlags) reset().catch(doNothingAndReturnUndefined);
  };
}

const storedFlags: (() => Promise<void>)[] = [
  resetOnboarding,
  resetSwedishRegionPrompt,
  resetHomeScreenSettings,
  clearHasClosedCSATAsyncStorage,
  clearCouponDataFromAsyncStorage,
  resetHasSeenTaxidOnboarding,
  resetVovavCampaignCard,
  resetVovavCampaignPopup,
  resetPlatformMarkingPopup,
  resetAllNudgeKeys,
];
