import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { doLoginWithVipps } from '../../../core/auth/identityFlows';
import { OnboardingStackRoute } from '../../../core/navigation/routes/OnboardingStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { canOpenVipps } from '../../../core/vipps/vippsLinks';
import { useTheme } from '../../../design-system/OrbelProvider';
import { LoginView, SignUpView, SkipView } from './loginViews';

const analyticsEvents = createAnalyticsEvents(
  'ONBOARDING_COULD_NOT_OPEN_VIPPS',
  'ONBOARDING_SIGNED_IN_WITH_VIPPS',
  'ONBOARDING_SKIPPED_LOGIN',
);

/** Undefined while the drawer is closed. */
export type LoginDrawerView = 'LOGIN' | 'SIGNUP' | 'SKIP' | undefined;

interface LoginDrawerProps {
  isVisible: boolean;
  viewState: LoginDrawerView;
  setViewState: (view: LoginDrawerView) => void;
  onClose: () => void;
  navigation: Navigation;
}

export function LoginDrawer({ isVisible, viewState, setViewState, onClose, navigation }: LoginDrawerProps) {
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const [showVippsButton, setShowVippsButton] = useState(true);
  const [isSigningInWithVipps, setIsSigningInWithVipps] = useState(false);
  const [shownView, setShownView] = useState(viewState); // keeps the content while the drawer closes
  if (viewState && viewState !== shownView) setShownView(viewState);
  useEffect(() => {
    canOpenVipps().then((canOpen) => {
      if (canOpen) return;
      analyticsEvents.ONBOARDING_COULD_NOT_OPEN_VIPPS();
      setShowVippsButton(false);
    });
  }, []);

  const goOn = () => {
    onClose();
    // The sign-in may finish after the traveller has continued without it.
    if (navigation.isFocused()) navigation.navigate(OnboardingStackRoute.REQUEST_LOCATION_PERMISSION);
  };
  const followVipps = async (result: Promise<boolean>) => {
    setIsSigningInWithVipps(true);
    const isSignedIn = await result;
    setIsSigningInWithVipps(false);
    if (!isSignedIn) return;
    analyticsEvents.ONBOARDING_SIGNED_IN_WITH_VIPPS();
    goOn();
  };
  const ways = {
    showVippsButton,
    isSigningInWithVipps,
    onSignInWithVipps: () => followVipps(doLoginWithVipps(followVipps)),
    onSuccess: goOn,
  };
  return (
    <BottomDrawer hasOwnList isVisible={isVisible} onClose={onClose}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom || spacing[2], gap: spacing[2] }}
      >
        {shownView === 'LOGIN' ? <LoginView {...ways} /> : null}
        {shownView === 'SIGNUP' ? <SignUpView {...ways} /> : null}
        {shownView === 'SKIP' ? (
          <SkipView
            onLogin={() => setViewState('LOGIN')}
            onContinue={() => {
              analyticsEvents.ONBOARDING_SKIPPED_LOGIN();
              goOn();
            }}
          />
        ) : null}
      </ScrollView>
    </BottomDrawer>
  );
}
