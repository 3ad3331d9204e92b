import moment from 'moment-timezone';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ModalBottomButton } from '../../../components/dialogs/ModalBottomButton';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { Page } from '../../../components/layout/Page';
import { SIZES } from '../../../components/SIZES';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useUserProfile } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { saveProfile } from '../api/saveProfile';
import { isKnownBirthdate } from '../profile/birthdate';
import { toProfileUpdate } from '../profile/profileForm';
import { isValidName, isValidZipCode } from '../profile/profileValidators';
import { Form, type PersonalInformation } from './Form';
import { NewProfileHeader } from './NewProfileHeader';
import type { NewProfileParams } from './NewProfileParams';
import { newProfileTexts } from './newProfileTexts';

/** The first step of the registration. Continuing needs a name and a birth date, but the step can be skipped. */
export function UpdatePersonalInformationScreen() {
  const navigation = useNavigation();
  const params = useRouteParams<NewProfileParams>();
  const isSweden = useIsAppRegionSweden();
  const [user, setUserProfile] = useUserProfile();
  const { showAlert } = useAlertState();
  const [information, setInformation] = useState(() => getPersonalInformation(user));
  const [tries, setTries] = useState(0);
  const page = useRef<ScrollViewInstance>(null);
  const [stage, setStage] = useState<'typing' | 'saving' | 'failed'>('typing');
  const validateZIPCode = (zipCode: string) => isValidZipCode(zipCode, isSweden);
  const change = (changed: Partial<PersonalInformation>) => setInformation((current) => ({ ...current, ...changed }));

  const { firstName, lastName, zipCode, birthdate } = information;
  const hasValidTexts = isValidName(firstName) && isValidName(lastName) && validateZIPCode(zipCode);
  // A focused text field scrolls into view by itself. The date field can't take the focus, so the page scrolls to it.
  const showMissingDate = useEffectEvent(() => {
    if (hasValidTexts) page.current?.scrollToEnd();
  });
  useEffect(() => {
    if (tries > 0) showMissingDate();
  }, [tries]);

  const goOn = () => navigation.navigate(NewProfileStackRoute.UPDATE_CONSENTS, { ...params });
  const save = async () => {
    if (!hasValidTexts || !isKnownBirthdate(birthdate)) return setTries((count) => count + 1);
    if (!user) return goOn();
    setStage('saving');
    const outcome = await saveProfile({
      toUpdate: (newest) => {
        const phoneNumber = { ...newest.phoneNumber, nationalNumber: information.mobileNumber };
        return toProfileUpdate({ ...information, phoneNumber }, newest, isSweden);
      },
      store: setUserProfile,
    });
    const hasFailed = outcome.type === 'failed' || outcome.type === 'unclear';
    setStage(hasFailed ? 'failed' : 'typing');
    if (hasFailed) showAlert({ defaultText: newProfileTexts('error_alert_personal'), error: outcome.error });
    if (outcome.type === 'done') goOn();
  };

  return (
    <Page
      innerRef={page}
      isBusy={stage === 'saving'}
      padding={3}
      paddingBottom={6}
      header={
        <NewProfileHeader
          screenName="PERSONAL_SCREEN"
          accessibleHeaderTitle={newProfileTexts('accessible_new_profile_title')}
          rightButton={stage === 'saving' ? undefined : newProfileTexts('skip_button')}
          rightButtonAction={goOn}
        />
      }
      bar={
        <ModalBottomButton
          showShadow
          text={newProfileTexts('next_button')}
          style={{ marginTop: SIZES.SM }}
          loading={stage === 'saving'}
          disabled={stage === 'saving'}
          onPress={save}
        />
      }
    >
      <Form
        {...information}
        handleTextChange={(field, text) => change({ [field]: text })}
        handleBirthdateChange={(birthdate) => change({ birthdate })}
        validateText={isValidName}
        validateZIPCode={validateZIPCode}
        tries={tries}
      />
    </Page>
  );
}

const getPersonalInformation = (user?: UserProfile): PersonalInformation => ({
  firstName: user?.firstName ?? '',
  lastName: user?.lastName ?? '',
  mobileNumber: user?.phoneNumber?.nationalNumber ?? '',
  zipCode: user?.address.zipCode ?? '',
  birthdate: moment(user?.birthdate || null),
});
