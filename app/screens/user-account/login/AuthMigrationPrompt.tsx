import { useState } from 'react';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { setMigrationBeforeUserId } from '../../../core/auth/authMigration';
import { doLogin } from '../../../core/auth/identityFlows';
import { useTurnBetweenTasks } from '../../../core/lifecycle/useTurnBetweenTasks';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useUserProfile } from '../../../core/session/loginState';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { authMigrationTexts as text } from './authMigrationTexts';
import { useAuthMigrationPrompt } from './useAuthMigrationPrompt';

export interface AuthMigrationPromptProps {
  userId: string;
}

export function AuthMigrationPrompt({ userId }: AuthMigrationPromptProps) {
  const navigation = useNavigation();
  const [userProfile] = useUserProfile();
  const { isWanted, putOff } = useAuthMigrationPrompt();
  const isVisible = useTurnBetweenTasks('newLogin', isWanted);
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
  const getHelp = () => {
    putOff();
    openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HELP_AND_CONTACT);
  };
  return (
    <DialogBoxWithTwoButtons
      isVisible={isVisible}
      header={text('header')}
      text={text('first_paragraph')}
      primaryButtonText={text('log_in_button')}
      onPrimaryButtonPressed={logIn}
      primaryButtonIsLoading={isBusy}
      secondaryButtonText={text('later_button')}
      onSecondaryButtonPressed={putOff}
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
