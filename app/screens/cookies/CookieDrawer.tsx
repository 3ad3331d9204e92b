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

/** Hands a stored choice to the host, and asks for one where there is none. */
export function CookieDrawer() {
  const isOnboarding = useAtomValue(newUserOnboardingIsVisibleAtom);
  const { acceptSelectedConsents } = useConsentSettings();
  const [wish, setWish] = useState<StartWish>('deciding');
  const [view, setView] = useState<CookieView>('DEFAULT');
  const { bottom } = useSafeAreaInsets();
  const handOver = useEffectEvent(acceptSelectedConsents);
  // At the start, and once the onboarding is ruled out.
  useEffect(() => {
    let isCurrent = true;
    const decide = (isToBeAsked: boolean) => isCurrent && setWish(isToBeAsked ? 'wanted' : 'none');
    readStoredConsents().then(
      (stored) => {
        if (stored) handOver(stored).catch(doNothingAndReturnUndefined);
        decide(!stored && !isOnboarding);
      },
      () => decide(false), // the next start asks, if there is anything to ask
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
