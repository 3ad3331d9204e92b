import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { contentWidth } from '../../../components/layout/contentWidth';
import { useUserProfile } from '../../../core/session/loginState';
import { Button } from '../../../design-system/Button';
import { Checkbox } from '../../../design-system/Checkbox';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Stack } from '../../../design-system/Stack';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { getPreferencesForUser, type UserPreferences, updatePreferencesForUser } from '../api/userPreferencesApi';
import { receiptPreferenceTexts } from './receiptPreferenceTexts';

export function ReceiptPreference() {
  const { preferences, hasFailed, isChecked, load, toggle } = useReceiptPreference();
  const { colors } = useTheme();
  return (
    <ScrollView style={{ backgroundColor: colors.cloudy }} contentContainerStyle={contentWidth}>
      <Stack spacing={3} marginHorizontal={3} marginVertical={4}>
        <Text variant="sm" fontWeight="bold" accessibilityRole="header">
          {receiptPreferenceTexts('want_to_receive_receipt_question')}
        </Text>
        {preferences ? (
          <Checkbox name="receipt" isChecked={isChecked} onChange={toggle}>
            <Text variant="md">{receiptPreferenceTexts('yes_i_want_to_receive_receipt')}</Text>
          </Checkbox>
        ) : hasFailed ? (
          <Button variant="tertiary" size="md" style={{ alignSelf: 'flex-start' }} onPress={load}>
            {receiptPreferenceTexts('try_again')}
          </Button>
        ) : (
          <ContentLoader />
        )}
        <StaticCard colorScheme="white">
          <Text variant="sm">{receiptPreferenceTexts('info_box_message')}</Text>
        </StaticCard>
      </Stack>
    </ScrollView>
  );
}

/** A press shows at once and is taken back when the backend doesn't take it. */
function useReceiptPreference() {
  const [userProfile] = useUserProfile();
  const { showAlert } = useAlertState();
  const [preferences, setPreferences] = useState<UserPreferences>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isChecked, setIsChecked] = useState(true);
  const showError = (error: unknown) => showAlert({ defaultText: receiptPreferenceTexts('error_alert'), error });

  const load = async () => {
    if (!userProfile) return;
    setHasFailed(false);
    try {
      const loaded = await getPreferencesForUser(userProfile.userId);
      setPreferences(loaded);
      setIsChecked(loaded.shouldSendReceipt);
    } catch (error) {
      setHasFailed(true);
      showError(error);
    }
  };
  const loadNow = useEffectEvent(load);
  // The profile alone decides when to load.
  useEffect(() => void loadNow(), [userProfile]);

  const toggle = async () => {
    const shouldSendReceipt = !isChecked;
    setIsChecked(shouldSendReceipt);
    if (!userProfile) return;
    try {
      await updatePreferencesForUser(userProfile.userId, { shouldSendReceipt });
      setPreferences({ shouldSendReceipt });
    } catch (error) {
      setIsChecked(!shouldSendReceipt);
      showError(error);
    }
  };
  return { preferences, hasFailed, isChecked, load, toggle };
}
