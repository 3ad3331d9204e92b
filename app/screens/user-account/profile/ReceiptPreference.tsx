import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { Page } from '../../../components/layout/Page';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { trackLatestRequest } from '../../../core/lifecycle/latestRequest';
import { isError, isSuccess } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { useUserProfile } from '../../../core/session/loginState';
import { Checkbox } from '../../../design-system/Checkbox';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Stack } from '../../../design-system/Stack';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { getPreferencesForUser, type UserPreferences, updatePreferencesForUser } from '../api/userPreferencesApi';
import { receiptPreferenceTexts } from './receiptPreferenceTexts';

export function ReceiptPreference() {
  const { preferences, isChecked, load, toggle } = useReceiptPreference();
  return (
    <Page backgroundColor="cloudy">
      <Stack spacing={3} marginHorizontal={3} marginVertical={4}>
        <Text variant="sm" fontWeight="bold" accessibilityRole="header">
          {receiptPreferenceTexts('want_to_receive_receipt_question')}
        </Text>
        {isSuccess(preferences) ? (
          <Checkbox name="receipt" isChecked={isChecked} onChange={toggle}>
            <Text variant="sm">{receiptPreferenceTexts('yes_i_want_to_receive_receipt')}</Text>
          </Checkbox>
        ) : isError(preferences) ? (
          <LoadFailure message={receiptPreferenceTexts('not_loaded')} onRetry={load} />
        ) : (
          <ContentLoader />
        )}
        <StaticCard colorScheme="white">
          <Text variant="sm">{receiptPreferenceTexts('info_box_message')}</Text>
        </StaticCard>
      </Stack>
    </Page>
  );
}

/** Shows a change immediately. If the backend refuses it, the last confirmed value returns. */
function useReceiptPreference() {
  const [userProfile] = useUserProfile();
  const { showAlert } = useAlertState();
  const userId = userProfile?.userId ?? '';
  const fetchPreferences = () => getPreferencesForUser(userId);
  const [preferences, load, setPreferences] = useScreenData(fetchPreferences, [userId], { isOnDemand: !userId });
  /** The traveller's last choice, until it is saved or refused. */
  const [wish, setWish] = useState<boolean>();
  // `useLatestRequest` would end with the screen, and a failed save would go unreported.
  const [presses] = useState(trackLatestRequest);
  /** Saves run one after the other, so that the last choice wins. */
  const saves = useRef(Promise.resolve());
  const isChecked = wish ?? (isSuccess(preferences) && preferences.body.shouldSendReceipt);
  const showError = (error: unknown) => showAlert({ defaultText: receiptPreferenceTexts('error_alert'), error });

  const hasFailed = isError(preferences);
  const isTold = useRef(false);
  const tellFailure = useEffectEvent(() => hasFailed && showError(preferences.error));
  // Shows the alert once. The screen keeps showing the error, and neither automatic retries nor a return to the screen
  // after a new login need an alert.
  useEffect(() => {
    if (hasFailed && !isTold.current) tellFailure();
    isTold.current = hasFailed;
  }, [hasFailed]);

  const save = async (wanted: UserPreferences, isNewest: () => boolean) => {
    const outcome = await changeOwnData({
      send: () => updatePreferencesForUser(userId, wanted),
      load: fetchPreferences,
      isDone: (now) => now.shouldSendReceipt === wanted.shouldSendReceipt,
    });
    if (outcome.type === 'done') setPreferences(wanted);
    else if (outcome.type !== 'left') {
      if (outcome.now) setPreferences(outcome.now);
      if (isNewest()) showError(outcome.error);
    }
    if (isNewest()) setWish(undefined);
  };
  const toggle = () => {
    const wanted = { shouldSendReceipt: !isChecked };
    const isNewest = presses.begin();
    const isSameTraveller = createSameTravellerCheck();
    setWish(wanted.shouldSendReceipt);
    saves.current = saves.current.then(() => (isSameTraveller() ? save(wanted, isNewest) : undefined));
  };
  return { preferences, isChecked, load, toggle };
}
