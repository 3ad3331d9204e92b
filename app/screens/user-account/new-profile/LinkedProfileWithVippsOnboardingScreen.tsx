import { Page } from '../../../components/layout/Page';
import { openTab } from '../../../core/navigation/openTab';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import type { NewProfileParams } from './NewProfileParams';
import { newProfileTexts } from './newProfileTexts';

/** Says that signing in with Vipps now opens the traveller's existing profile. */
export function LinkedProfileWithVippsOnboardingScreen() {
  const navigation = useNavigation();
  const { userEmail } = useRouteParams<NewProfileParams>();
  return (
    <Page justifyContent="center" paddingHorizontal={5}>
      <Stack spacing={4}>
        <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center">
          {newProfileTexts('linked_account_vipps_title')}
        </Heading>
        <Text variant="md" textAlign="center">
          {`${newProfileTexts('linked_account_vipps_description')} ${userEmail}`}
        </Text>
        <Button variant="primary" size="lg" onPress={() => openTab(navigation, TabNavigatorRoute.SEARCH_AND_BUY_STACK)}>
          {newProfileTexts('ok')}
        </Button>
      </Stack>
    </Page>
  );
}
