import { useState } from 'react';
import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { doLogin, doSignUp, type OnLateResult } from '../../../core/auth/identityFlows';
import { useAppRegionContext } from '../../../core/texts/appRegionState';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { LoginWithVippsButton } from '../../user-account/login/LoginWithVippsButton';
import { OfflineLoginNotice } from '../../user-account/login/OfflineLoginNotice';
import { PrivacyLink } from '../../user-account/login/PrivacyLink';
import { loginDrawerTexts as text } from './onboardingTexts';

const analyticsEvents = createAnalyticsEvents('ONBOARDING_LOGGED_IN_WITH_EMAIL', 'ONBOARDING_SIGNED_UP_WITH_EMAIL');

interface WaysInProps {
  showVippsButton: boolean;
  isSigningInWithVipps: boolean;
  onSignInWithVipps: () => void;
  onSuccess: () => void;
}

export const LoginView = (props: WaysInProps) => (
  <WaysIn
    {...props}
    vippsText={text('login_with')}
    emailText={text('login_with')}
    signIn={doLogin}
    onSignedIn={analyticsEvents.ONBOARDING_LOGGED_IN_WITH_EMAIL}
  />
);

export function SignUpView(props: WaysInProps) {
  const { appRegion } = useAppRegionContext();
  return (
    <WaysIn
      {...props}
      vippsText={text('continue_with')}
      emailText={text('create_profile')}
      signIn={(onLateResult) => doSignUp(appRegion, onLateResult)}
      onSignedIn={analyticsEvents.ONBOARDING_SIGNED_UP_WITH_EMAIL}
    />
  );
}

interface WaysInTexts {
  vippsText: string;
  emailText: string;
  signIn: (onLateResult: OnLateResult) => Promise<boolean>;
  onSignedIn: () => void;
}

/** Buttons for signing in. Only one can run at a time; after a failure, the traveller can try again. */
function WaysIn({
  showVippsButton,
  isSigningInWithVipps,
  onSignInWithVipps,
  onSuccess,
  vippsText,
  emailText,
  signIn,
  onSignedIn,
}: WaysInProps & WaysInTexts) {
  const [isBusy, setIsBusy] = useState(false);
  const followEmail = async (result: Promise<boolean>) => {
    setIsBusy(true);
    const isSignedIn = await result;
    setIsBusy(false);
    if (!isSignedIn) return;
    onSignedIn();
    onSuccess();
  };
  return (
    <>
      <OfflineLoginNotice />
      {showVippsButton ? (
        <LoginWithVippsButton
          buttonText={vippsText}
          isLoading={isSigningInWithVipps}
          isDisabled={isBusy}
          onPress={onSignInWithVipps}
        />
      ) : null}
      <Button
        variant="primary"
        size="lg"
        isLoading={isBusy}
        isDisabled={isBusy || isSigningInWithVipps}
        accessibilityLabel={`${emailText} ${text('email')}`}
        onPress={() => followEmail(signIn(followEmail))}
      >
        {text('email')}
      </Button>
      <PrivacyLink />
    </>
  );
}

export const SkipView = ({ onLogin, onContinue }: { onLogin: () => void; onContinue: () => void }) => (
  <>
    <DrawerHeader>{text('header')}</DrawerHeader>
    <Text variant="sm" textAlign="center">
      {text('description')}
    </Text>
    <ButtonPair marginTop={2}>
      <Button variant="ghost" size="lg" accessibilityLabel={text('continue_without_login')} onPress={onContinue}>
        {text('continue')}
      </Button>
      <Button variant="primary" size="lg" onPress={onLogin}>
        {text('login')}
      </Button>
    </ButtonPair>
  </>
);
