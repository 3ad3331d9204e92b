import { useState } from 'react';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { setMigrationBeforeUserId } from '../../../core/auth/authMigration';
import { doLogin } from '../../../core/auth/identityFlows';
import { useTurnBetweenTasks } from '../../../core/lifecycle/useTurnBetweenTasks';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { declineNewLogin, useLoginState } from '../../../core/session/loginState';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { authMigrationTexts as text } from './authMigrationTexts';
import { useAuthMigrationPrompt } from './useAuthMigrationPrompt';

export interface AuthMigrationPromptProps {
  userId: string;
}

export function AuthMigrationPrompt({ userId }: AuthMigrationPromptProps) {
  const navigation = useNavigation();
  const [{ userProfile, isNewLoginNeeded = false }] = useLoginState();
  const { isWanted, putOff } = useAuthMigrationPrompt();
  const isTurn = useTurnBetweenTasks('newLogin', isWanted);
  const { alertState } = useAlertState(); // may say why the sign-in failed
  const [isBusy, setIsBusy] = useState(false);
  const email = userProfile?.email;

  const followLogin = async (result: Promise<boolean>) => {
    setIsBusy(true);
    await result;
    setIsBusy(false);
  };
  const logIn = () => {
    if (!isBusy) followLogin(setMigrationBeforeUserId(userId).then(() => doLogin(followLogin)));
  };
  const decline = () => {
    putOff();
    declineNewLogin();
  };
  const getHelp = () => {
    decline();
    openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HELP_AND_CONTACT);
  };
  return (
    <DialogBoxWithTwoButtons
      isVisible={(isTurn || isNewLoginNeeded) && alertState === null}
      header={text('header')}
      text={text('first_paragraph')}
      primaryButtonText={text('log_in_button')}
      onPrimaryButtonPressed={logIn}
      primaryButtonIsLoading={isBusy}
      secondaryButtonText={text('later_button')}
      onSecondaryButtonPressed={decline}
    >
      <Text variant="sm" textAlign="center" marginTop={2}>
        {email ? `${text('second_paragraph_with_email')} ` : text('second_paragraph')}
        {email ? <Text fontWeight="bold">{email}</Text> : null}
      </Text>
      {email ? (
        <Link variant="primary" size="sm" alignSelf="center" marginTop={2} marginBottom={1} onPress={getHelp}>
          {text('no_access_button')}
        </Link>
      ) : null}
    </DialogBoxWithTwoButtons>
  );
}
