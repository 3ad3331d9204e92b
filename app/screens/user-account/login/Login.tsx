import { useEffect, useState } from 'react';
import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { doLogin, doLoginWithVipps, doSignUp, type OnLateResult } from '../../../core/auth/identityFlows';
import { reloadWidgets } from '../../../core/device/hostBridge';
import { useIsMounted } from '../../../core/lifecycle/useIsMounted';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { useAppRegionContext } from '../../../core/texts/appRegionState';
import { canOpenVipps } from '../../../core/vipps/vippsLinks';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import { LoginWithVippsButton } from './LoginWithVippsButton';
import { loginTexts } from './loginTexts';
import { OfflineLoginNotice } from './OfflineLoginNotice';

interface LoginProps {
  showLoginHeader?: boolean;
  /** Called after a sign-in, with or without Vipps. */
  onLoginCompleted?: () => void;
  /** Called after creating an account. */
  onProfileCreated?: () => void;
  /** Hides "create profile" for travellers who already have one, since a new profile would be empty. */
  isReturning?: boolean;
}

/** The sign-in buttons, used everywhere in the app. If a sign-in is cancelled or fails, nothing changes. */
export function Login({
  showLoginHeader = false,
  onLoginCompleted,
  onProfileCreated,
  isReturning = false,
}: LoginProps) {
  const { appRegion } = useAppRegionContext();
  const isVippsOffered = useIsVippsOffered();
  const [running, setRunning] = useState<'vipps' | 'login' | 'signUp' | null>(null);
  const isDisabled = running !== null;

  const isMounted = useIsMounted();

  const run = (
    name: typeof running,
    flow: (onLateResult: OnLateResult) => Promise<boolean>,
    onSuccess?: () => void,
  ) => {
    const follow = async (result: Promise<boolean>) => {
      setRunning(name);
      const hasSucceeded = await result;
      setRunning(null);
      if (hasSucceeded) onSuccess?.();
    };
    // Ignores a late result if the traveller has left this screen.
    follow(flow((lateResult) => void (isMounted.current && follow(lateResult))));
  };
  const completeLogin = () => {
    if (!onLoginCompleted) return;
    onLoginCompleted();
    reloadWidgets().catch(doNothingAndReturnUndefined);
  };

  return (
    <Stack spacing={2}>
      <TickerMessageForDestination destination="login" marginHorizontal={2} containerStyle={{ marginTop: 10 }} />
      {showLoginHeader ? <LoginHeader /> : null}
      <OfflineLoginNotice />
      {isVippsOffered ? (
        <>
          <LoginWithVippsButton
            buttonText={loginTexts('login_with_vipps')}
            isDisabled={isDisabled}
            isLoading={running === 'vipps'}
            onPress={() => run('vipps', doLoginWithVipps, completeLogin)}
          />
          <Text variant="md" fontWeight="bold" textAlign="center">
            {loginTexts('optional_log_in')}
          </Text>
        </>
      ) : null}
      <Button
        variant="primary"
        size="lg"
        accessibilityLabel={loginTexts('login')}
        isDisabled={isDisabled}
        isLoading={running === 'login'}
        onPress={() => run('login', doLogin, completeLogin)}
      >
        {loginTexts('login')}
      </Button>
      {isReturning ? null : (
        <Button
          variant="secondary"
          size="lg"
          isDisabled={isDisabled}
          isLoading={running === 'signUp'}
          onPress={() => run('signUp', (onLateResult) => doSignUp(appRegion, onLateResult), onProfileCreated)}
        >
          {loginTexts('create_profile')}
        </Button>
      )}
    </Stack>
  );
}

const LoginHeader = () => (
  <Stack spacing={2} alignItems="center" marginTop={3} marginBottom={2}>
    <Heading variant="xl-display" fontWeight="bold" textAlign="center">
      {loginTexts('login')}
    </Heading>
    <Text variant="md" textAlign="center" color="black">
      {loginTexts('you_need_profile_to_continue')}
    </Text>
  </Stack>
);

/** True until checked, so that the button doesn't appear late on phones with the Vipps app. */
function useIsVippsOffered(): boolean {
  const [isOffered, setIsOffered] = useState(true);
  useEffect(() => {
    canOpenVipps().then(setIsOffered, () => setIsOffered(false));
  }, []);
  return isOffered;
}
