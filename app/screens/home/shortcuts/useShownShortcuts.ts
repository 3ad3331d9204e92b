import { useHomeScreenSettingsContext } from '../../../core/home-settings/useHomeScreenSettingsContext';
import { useLoginState } from '../../../core/session/loginState';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';

export function useShownShortcuts() {
  const [{ isLoggedIn }] = useLoginState();
  const isInSweden = useIsAppRegionSweden();
  const { settingsState: settings } = useHomeScreenSettingsContext();
  const hasChristmasCalendar = useFeatureFlag('show-christmas-calendar-button');
  const loyaltyProgram = settings.isLoyaltyProgramEntranceVisible && isLoggedIn;
  const taxi = settings.isTaxiEntranceVisible && !isInSweden;
  const calendar = hasChristmasCalendar && settings.isChristmasCalendarEntranceVisible && isLoggedIn;
  return { loyaltyProgram, taxi, calendar, hasAny: loyaltyProgram || taxi || calendar };
}
