import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ModalBottomButton } from '../../../components/dialogs/ModalBottomButton';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { SIZES } from '../../../components/SIZES';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useUserProfile } from '../../../core/session/loginState';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { accountEvents } from '../accountEvents';
import { type Consent, getConsentsForUser } from '../api/consentsApi';
import { saveConsent } from '../consents/saveConsent';
import { useDelayedConsentSave } from '../consents/useDelayedConsentSave';
import { NewProfileHeader } from './NewProfileHeader';
import type { NewProfileParams } from './NewProfileParams';
import { newProfileTexts } from './newProfileTexts';
import { ToggleScreen } from './ToggleScreen';

/** The second step of the registration. Errors here don't block the next step. */
export function UpdateConsentsScreen() {
  const [userProfile] = useUserProfile();
  const { consents, handleToggleChange, isBusy, goToNextStep } = useConsentsStep();
  return (
    <Box flex={1}>
      <NewProfileHeader
        screenName="CONSENTS_SCREEN"
        accessibleHeaderTitle={newProfileTexts('accessible_consents_title')}
        rightButton={newProfileTexts('skip_button')}
        rightButtonAction={goToNextStep}
      />
      {userProfile ? (
        <>
          <ToggleScreen toggles={consents ?? []} onToggleChange={handleToggleChange}>
            {consents ? undefined : <ContentLoader />}
          </ToggleScreen>
          <ModalBottomButton
            showShadow
            text={newProfileTexts('next_button')}
            style={{ marginTop: SIZES.SM }}
            loading={isBusy}
            disabled={isBusy}
            onPress={goToNextStep}
          />
        </>
      ) : null}
    </Box>
  );
}

function useConsentsStep() {
  const navigation = useNavigation();
  const params = useRouteParams<NewProfileParams>();
  const [userProfile] = useUserProfile();
  const { showAlert } = useAlertState();
  const [consents, setConsents] = useState<Consent[]>();
  const [isBusy, setIsBusy] = useState(false);
  useFocusEffect(useCallback(() => setIsBusy(false), []));

  const goOn = () => navigation.navigate(NewProfileStackRoute.JOIN_CANOPY, { ...params, origin: 'new-profile' });
  const showConsentAlert = () =>
    showAlert({
      defaultText: newProfileTexts('error_alert_consent'),
      // The save may fail after the traveller has moved on.
      onClose: () => navigation.isFocused() && goOn(),
    });

  const goOnWithoutProfile = useEffectEvent(goOn);
  const tellFailure = useEffectEvent(() => {
    setConsents([]);
    showConsentAlert();
  });
  useEffect(() => {
    if (!userProfile) return goOnWithoutProfile();
    getConsentsForUser(userProfile.userId).then(setConsents, () => tellFailure());
  }, [userProfile]);

  const { handleToggleChange } = useDelayedConsentSave({
    consents: consents ?? [],
    setConsents,
    trackConsent: accountEvents.TOGGLED_COM_CONSENT_NEW_PROFILE,
    save: async (change) => {
      if (!userProfile?.userId) return;
      await saveConsent(userProfile.userId, change, () => {
        setConsents([]);
        showConsentAlert();
      });
    },
  });
  const goToNextStep = () => {
    setIsBusy(true);
    if (userProfile) goOn();
    else showConsentAlert();
  };
  return { consents, handleToggleChange, isBusy, goToNextStep };
}
