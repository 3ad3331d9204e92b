import moment from 'moment-timezone';
import { useState } from 'react';
import { BottomModal } from '../../../components/dialogs/BottomModal';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import type { UserProfile } from '../../../core/session/UserProfile';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { FieldWithError } from '../../../design-system/FieldWithError';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { saveProfile } from '../../user-account/api/saveProfile';
import type { ProfileUpdate } from '../../user-account/api/userProfileApi';
import { NORWEGIAN_COUNTRY_CODE, validatePhoneNumber } from '../order/phoneNumbers';
import { PhoneNumberMissingIllustration } from '../parts/taxiIllustrations';
import { PhoneNumberInputField } from './PhoneNumberInputField';
import { taxiConfirmationTexts } from './taxiConfirmationTexts';

interface PhoneNumberMissingModalProps {
  isVisible: boolean;
  onClose: () => void;
  updateUserProfile: (profile: UserProfile) => Promise<void>;
}

/** Asks for a mobile number for the driver, and saves it in the profile. */
export function PhoneNumberMissingModal({ isVisible, onClose, updateUserProfile }: PhoneNumberMissingModalProps) {
  const [nationalNumber, setNationalNumber] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const isComplete = nationalNumber.length === 8;
  const isValid = isComplete && validatePhoneNumber(nationalNumber);
  const isWrong = isComplete && !isValid;

  const updateUserInfo = async () => {
    setIsBusy(true);
    setHasFailed(false);
    const outcome = await saveProfile({
      toUpdate: (newest) => withNumber(newest, nationalNumber),
      store: updateUserProfile,
    });
    setIsBusy(false);
    if (outcome.type === 'done') onClose();
    else if (outcome.type !== 'left') {
      remoteLogger.error(LogSource.TAXI, 'Unable to update new phone number', { error: outcome.error });
      setHasFailed(true);
    }
  };

  return (
    <BottomModal isVisible={isVisible} onClose={onClose} hideHeader>
      <Box alignItems="center">
        <PhoneNumberMissingIllustration width={60} />
        <DrawerHeader>{taxiConfirmationTexts('addPhoneNumber')}</DrawerHeader>
        <Text variant="sm" textAlign="center">
          {taxiConfirmationTexts('missing_number')}
        </Text>
      </Box>
      <Box marginVertical={3} gap={2}>
        <Box>
          <FieldWithError error={isWrong ? taxiConfirmationTexts('not_valid_input') : undefined}>
            <PhoneNumberInputField
              maxLength={8}
              value={nationalNumber}
              onChange={setNationalNumber}
              defaultCountryCode={NORWEGIAN_COUNTRY_CODE}
              isInvalid={isWrong}
            />
          </FieldWithError>
        </Box>
        {hasFailed ? (
          <StaticAlert variant="error">{taxiConfirmationTexts('phone_number_not_saved')}</StaticAlert>
        ) : null}
      </Box>
      <Button variant="primary" size="lg" isDisabled={!isValid} isLoading={isBusy} onPress={updateUserInfo}>
        {taxiConfirmationTexts('confirm')}
      </Button>
    </BottomModal>
  );
}

/** Keeps everything else in the profile unchanged. */
function withNumber(user: UserProfile, nationalNumber: string): ProfileUpdate {
  const { userId, firstName, lastName, email, birthdate, address } = user;
  return {
    userId,
    firstName,
    lastName,
    email,
    birthdate: birthdate ? moment(birthdate) : undefined,
    mobileNumber: nationalNumber,
    phoneNumber: { countryCode: NORWEGIAN_COUNTRY_CODE, nationalNumber },
    address: { ...(address.zipCode && { zipCode: address.zipCode }), countryCode: 'NOR' },
  };
}
