import { CommonActions, useRoute } from '@react-navigation/native';
import { type ReactElement, useState } from 'react';
import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { GreyLine } from '../../../components/layout/GreyLine';
import { Page } from '../../../components/layout/Page';
import { doChangeEmail } from '../../../core/auth/identityFlows';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { loginSession } from '../../../core/session/loginSession';
import { useUserProfile } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import {
  CardOutline24Icon,
  EMailOutline24Icon,
  InformationOutline24Icon,
  PasswordOutline24Icon,
  PdfOutline24Icon,
  ProfileOutline24Icon,
  SpeechBubbleOutline24Icon,
} from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import { getUserProfile } from '../api/userProfileApi';
import { profileDetailsTexts } from './profileDetailsTexts';
import { type Message, ShowMessageIfPresent, successMessage } from './ShowMessageIfPresent';

export function MyProfileScreen() {
  const [userProfile] = useUserProfile();
  const signOut = useSignOut();
  if (!userProfile) return <Page />;
  const name = `${userProfile.firstName} ${userProfile.lastName}`;
  return (
    <Page showsVerticalScrollIndicator={false}>
      <Stack spacing={1} alignItems="center" marginVertical={4} marginHorizontal={3}>
        <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole={name === ' ' ? undefined : 'header'}>
          {name}
        </Text>
        <Text variant="sm" textAlign="center">
          {`${profileDetailsTexts('customer_number')}: `}
          <Text fontWeight="bold" selectable>
            {userProfile.userId}
          </Text>
        </Text>
      </Stack>
      <ProfileRows userProfile={userProfile} />
      <Box alignItems="center" marginVertical={4}>
        <Button variant="tertiary" size="md" accessibilityLabel={profileDetailsTexts('log_out')} onPress={signOut}>
          {profileDetailsTexts('log_out')}
        </Button>
      </Box>
    </Page>
  );
}

function ProfileRows({ userProfile: { userId, email } }: { userProfile: UserProfile }) {
  const navigation = useNavigation();
  const { message, changeEmail } = useChangeEmail(userId);
  const open = (route: HomeScreenStackRoute, params?: object) => () => navigation.navigate(route, params);
  return (
    <>
      <ProfileRow
        text={profileDetailsTexts('your_details')}
        icon={<ProfileOutline24Icon />}
        onPress={open(HomeScreenStackRoute.PROFILE_DETAILS)}
      />
      <ProfileRow
        text={profileDetailsTexts('change_email')}
        subText={email}
        icon={<EMailOutline24Icon />}
        onPress={changeEmail}
      />
      <ShowMessageIfPresent message={message} />
      <ProfileRow
        text={profileDetailsTexts('change_password')}
        icon={<PasswordOutline24Icon />}
        onPress={open(HomeScreenStackRoute.CHANGE_PASSWORD, { email })}
      />
      <ProfileRow
        text={profileDetailsTexts('my_payment')}
        icon={<CardOutline24Icon />}
        onPress={open(HomeScreenStackRoute.PROFILE_PAYMENT)}
      />
      <ProfileRow
        text={profileDetailsTexts('receipt_preference')}
        icon={<PdfOutline24Icon />}
        // This screen exists only in the menu's stack, not in the home tab's.
        onPress={() => navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.RECEIPT_PREFERENCE })}
      />
      <GreyLine />
      <ProfileRow
        text={profileDetailsTexts('communication_settings')}
        icon={<SpeechBubbleOutline24Icon />}
        onPress={open(HomeScreenStackRoute.CONSENTS_SETTINGS, { userId: userId ?? '' })}
      />
      <ProfileRow
        text={profileDetailsTexts('privacy_and_my_data')}
        icon={<InformationOutline24Icon />}
        onPress={open(HomeScreenStackRoute.PRIVACY)}
      />
    </>
  );
}

interface ProfileRowProps {
  text: string;
  subText?: string;
  icon: ReactElement;
  onPress: () => void;
}

function ProfileRow(props: ProfileRowProps) {
  const { colors, spacing } = useTheme();
  return (
    <MenuNavigationButton {...props} showArrow pressColor={colors.mint} style={{ paddingHorizontal: spacing[3] }} />
  );
}

/** Opens the identity provider's page for changing the email address, then reloads the profile. */
function useChangeEmail(userId: string) {
  const [, setUserProfile] = useUserProfile();
  const [message, setMessage] = useState<Message>();
  const followChange = async (result: Promise<boolean>) => {
    if (!(await result)) return;
    setMessage(successMessage(profileDetailsTexts('user_data_updated')));
    await getUserProfile(userId, true).then(setUserProfile).catch(doNothingAndReturnUndefined);
  };
  return { message, changeEmail: () => followChange(doChangeEmail(followChange)) };
}

/** Signs out and replaces the profile screens with the login screen. */
function useSignOut() {
  const navigation = useNavigation();
  const { name } = useRoute();
  return async () => {
    await loginSession.logout().catch(doNothingAndReturnUndefined);
    if (name === MenuStackRoute.LOGIN) return; // this screen shows the login form by itself after a sign-out
    navigation.dispatch(({ routes }) => {
      const others = routes
        .filter((route) => route.name !== name)
        .map(({ key, name: otherName, params }) => ({ key, name: otherName, params }));
      return CommonActions.reset({ index: others.length, routes: [...others, { name: MenuStackRoute.LOGIN }] });
    });
  };
}
