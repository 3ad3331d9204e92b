import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { newUserOnboardingIsVisibleAtom } from '../../core/consents/newUserOnboardingIsVisibleAtom';
import { showPlatformMarkingPopupAtom, showVovavCampaignPopupAtom } from '../../core/lifecycle/startPopupAtoms';
import { type StartWish, useStartTurn } from '../../core/lifecycle/startTurns';
import { navigationRef } from '../../core/navigation/navigationRef';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { OnboardingStackRoute } from '../../core/navigation/routes/OnboardingStackRoute';
import { getUserHasSeenOnboardingSplashScreen, setUserHasSeenOnboardingSplashScreen } from './seenOnboarding';

const isOnboardingOpen = () =>
  navigationRef.getRootState()?.routes.some(({ name }) => name === MainAppRoute.ONBOARDING) ?? false;

/** Shows the onboarding at the first start. Leaving it early also counts as seen. */
export function useNewOnboarding(): void {
  const setMayShowPlatformPopup = useSetAtom(showPlatformMarkingPopupAtom);
  const setMayShowCampaign = useSetAtom(showVovavCampaignPopupAtom);
  const setMayBeVisible = useSetAtom(newUserOnboardingIsVisibleAtom);
  const [wish, setWish] = useState<StartWish>('deciding');
  useStartTurn('onboarding', wish);

  useEffect(() => {
    getUserHasSeenOnboardingSplashScreen().then((hasSeen) => {
      if (hasSeen) {
        setMayShowCampaign(true);
        setMayShowPlatformPopup(true);
        setMayBeVisible(false);
        setWish('none');
      } else {
        setUserHasSeenOnboardingSplashScreen(true);
        navigationRef.navigate(MainAppRoute.ONBOARDING, { screen: OnboardingStackRoute.WELCOME });
        setWish('wanted');
      }
    });
  }, [setMayBeVisible, setMayShowCampaign, setMayShowPlatformPopup]);

  useEffect(
    () =>
      wish === 'wanted' ? navigationRef.addListener('state', () => !isOnboardingOpen() && setWish('none')) : undefined,
    [wish],
  );
}
