import { StackActions } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { getTavoErrorMessageOrDefaultText, isNotFound } from '../../../core/http/TavoError';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { loginSession } from '../../../core/session/loginSession';
import { clearLoginState, useUserProfile } from '../../../core/session/loginState';
import { clearUserId } from '../../../core/session/userId';
import { appStore } from '../../../core/state/appStore';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Checkbox } from '../../../design-system/Checkbox';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import { ownAwaitedTicketsAtom, stopAwaiting } from '../../../travel/trips/after-purchase/awaitedTickets';
import { emptyContractsDatabase } from '../../../travel/trips/on-this-phone/contractsTable';
import { emptyTripsDatabase } from '../../../travel/trips/on-this-phone/localTicketsAndTrips';
import { emptyTicketValidationDataDatabase } from '../../../travel/trips/on-this-phone/validationDataTable';
import { deleteUserProfile } from '../api/deleteUserProfile';
import { getUserProfile } from '../api/userProfileApi';
import { deleteProfileTexts } from './deleteProfileTexts';

const SECTIONS = [
  ['consequence_of_deletion', 'deleting_your_profile'],
  ['what_happens_after_deletion', 'automatic_logout'],
  ['before_deletion', 'we_will_briefly_summarize'],
] as const;

const CONFIRMATIONS = [
  'i_will_no_longer_be_able_to_log_in',
  'some_of_my_data_may_not_be_deleted_immediately',
  'i_understand_that_my_decision_is_final',
  'if_i_delete_my_account',
] as const;

type Confirmation = (typeof CONFIRMATIONS)[number];

export function DeleteProfileScreen() {
  const [confirmed, setConfirmed] = useState<{ [name in Confirmation]?: boolean }>({});
  const { isDeleting, deleteProfile } = useDeleteProfile();
  return (
    <Page>
      <Stack spacing={4} marginHorizontal={4} marginTop={4} style={{ marginBottom: 10 }}>
        {SECTIONS.map(([header, text]) => (
          <Box key={header} gap={0.5}>
            <Text variant="md" fontWeight="bold" accessibilityRole="header">
              {deleteProfileTexts(header)}
            </Text>
            <Text variant="sm">{deleteProfileTexts(text)}</Text>
          </Box>
        ))}
        {CONFIRMATIONS.map((name) => (
          <Checkbox
            key={name}
            name={name}
            isChecked={confirmed[name] ?? false}
            onChange={(isChecked) => setConfirmed((current) => ({ ...current, [name]: isChecked }))}
          >
            <Text variant="sm">{deleteProfileTexts(name)}</Text>
          </Checkbox>
        ))}
        <Button
          variant="primary"
          size="md"
          style={{ alignSelf: 'flex-start' }}
          isDisabled={!CONFIRMATIONS.every((name) => confirmed[name])}
          isLoading={isDeleting}
          onPress={deleteProfile}
        >
          {deleteProfileTexts('delete_my_profile')}
        </Button>
      </Stack>
    </Page>
  );
}

function useDeleteProfile() {
  const navigation = useNavigation();
  const [userProfile] = useUserProfile();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [isDeleting, setIsDeleting] = useState(false);

  const forgetProfile = async () => {
    stopAwaiting(appStore.get(ownAwaitedTicketsAtom));
    await signOut();
    forgetTickets();
    navigation.dispatch(StackActions.popTo(MenuStackRoute.MENU_SCREEN));
  };
  const tellFailure = (text: string) => setSnackbar({ text, variant: 'error', yPosition: 100 });
  const deleteProfile = async () => {
    if (!userProfile) return tellFailure(deleteProfileTexts('signed_out'));
    const { userId } = userProfile;
    setIsDeleting(true);
    const outcome = await changeOwnData({
      send: () => deleteUserProfile(userId),
      load: () => hasProfile(userId),
      isDone: (isThere) => !isThere,
    });
    if (outcome.type === 'done') return forgetProfile();
    setIsDeleting(false);
    if (outcome.type !== 'left')
      tellFailure(getTavoErrorMessageOrDefaultText(deleteProfileTexts('something_wrong'), outcome.error));
  };
  return { isDeleting, deleteProfile };
}

/** Only a "not found" response counts as deleted. Other errors are passed on. */
const hasProfile = (userId: string): Promise<boolean> =>
  getUserProfile(userId).then(
    () => true,
    (error) => {
      if (isNotFound(error)) return false;
      throw error;
    },
  );

/** The profile no longer exists, so the traveller must be signed out even if `logout` fails. */
async function signOut(): Promise<void> {
  try {
    await loginSession.logout();
  } catch (error) {
    remoteLogger.error(LogSource.PROFILE, 'Signing out after deleting the profile failed', error);
    clearUserId();
    await clearLoginState().catch((failure) =>
      remoteLogger.error(LogSource.PROFILE, 'Forgetting the deleted profile failed', failure),
    );
  }
}

/** Deletes stored tickets, because anyone who can read an order id could still fetch them. */
async function forgetTickets(): Promise<void> {
  try {
    await emptyTripsDatabase();
    await emptyContractsDatabase();
    await emptyTicketValidationDataDatabase();
  } catch (error) {
    remoteLogger.error(LogSource.PROFILE, 'Forgetting the tickets of the deleted profile failed', error);
  }
}
