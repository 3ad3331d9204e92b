import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../components/dialogs/BottomDrawer';
import { readStoredConsents, useConsentSettings } from '../../core/consents/consentSettings';
import { newUserOnboardingIsVisibleAtom } from '../../core/consents/newUserOnboardingIsVisibleAtom';
import { type StartWish, useStartTurn } from '../../core/lifecycle/startTurns';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { CustomiseCookieContent } from './CustomiseCookieContent';
import { DefaultCookieDrawerContent } from './DefaultCookieDrawerContent';

export type CookieView = 'DEFAULT' | 'CUSTOMISE';

/** Applies the stored cookie choice, or asks for one. */
export function CookieDrawer() {
  const isOnboarding = useAtomValue(newUserOnboardingIsVisibleAtom);
  const { acceptSelectedConsents } = useConsentSettings();
  const [wish, setWish] = useState<StartWish>('deciding');
  const [view, setView] = useState<CookieView>('DEFAULT');
  const { bottom } = useSafeAreaInsets();
  const handOver = useEffectEvent(acceptSelectedConsents);
  // Runs at start-up, and again when it is known whether the onboarding is shown.
  useEffect(() => {
    let isCurrent = true;
    const decide = (isToBeAsked: boolean) => isCurrent && setWish(isToBeAsked ? 'wanted' : 'none');
    readStoredConsents().then(
      (stored) => {
        if (stored) handOver(stored).catch(doNothingAndReturnUndefined);
        decide(!stored && !isOnboarding);
      },
      () => decide(false), // storage can't be read, so the next start decides
    );
    return () => {
      isCurrent = false;
    };
  }, [isOnboarding]);
  const isVisible = useStartTurn('cookies', wish);
  const close = () => setWish('none');
  if (wish === 'deciding') return null;
  return (
    <BottomDrawer
      isVisible={isVisible}
      onClose={close}
      disableSwipeDirection
      step={view}
      contentStyle={{ paddingBottom: bottom }}
    >
      {view === 'DEFAULT' ? (
        <DefaultCookieDrawerContent setCurrentView={setView} onClose={close} />
      ) : (
        <CustomiseCookieContent onAccept={close} />
      )}
    </BottomDrawer>
  );
}
