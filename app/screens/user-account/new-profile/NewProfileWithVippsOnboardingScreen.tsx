import { Page } from '../../../components/layout/Page';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import { accountEvents } from '../accountEvents';
import { NewProfileHeader } from './NewProfileHeader';
import type { NewProfileParams } from './NewProfileParams';
import { newProfileTexts } from './newProfileTexts';

/** The first step for travellers whose profile was created with Vipps. */
export function NewProfileWithVippsOnboardingScreen() {
  const navigation = useNavigation();
  const params = useRouteParams<NewProfileParams>();
  const goOn = (track: () => void) => () => {
    navigation.navigate(NewProfileStackRoute.UPDATE_CONSENTS, { ...params });
    track();
  };
  return (
    <Page
      padding={5}
      header={
        <NewProfileHeader
          screenName="PERSONAL_SCREEN"
          accessibleHeaderTitle={newProfileTexts('accessible_new_profile_title')}
          rightButton={newProfileTexts('skip_button')}
          rightButtonAction={goOn(accountEvents.NEW_PROFILE_VIPPS_ONBOARDING_SKIP)}
        />
      }
    >
      <Stack spacing={4}>
        <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center">
          {newProfileTexts('new_profile_vipps_title')}
        </Heading>
        <Text variant="md" textAlign="center">
          {newProfileTexts('new_profile_vipps_description')}
        </Text>
        <Button variant="primary" size="lg" onPress={goOn(accountEvents.NEW_PROFILE_VIPPS_ONBOARDING_NEXT)}>
          {newProfileTexts('continue')}
        </Button>
      </Stack>
    </Page>
  );
}
