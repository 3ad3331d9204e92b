import { BottomModal } from '../../../components/dialogs/BottomModal';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { KeyboardSafeScrollView } from '../../../components/layout/KeyboardSafeScrollView';
import { isNotchPhone } from '../../../core/device/device';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { ProfileOutline30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { Login } from '../../user-account/login/Login';
import { PrivacyLink } from '../../user-account/login/PrivacyLink';
import { taxiOfferTexts } from './taxiOfferTexts';

interface TaxiLoginModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called after the sign-in. */
  onValueConfirmed: () => void;
}

/** Ordering a taxi requires a sign-in, because the driver and the receipt need the traveller's contact details. */
export function TaxiLoginModal({ isVisible, onClose, onValueConfirmed }: TaxiLoginModalProps) {
  const navigation = useNavigation();
  const completeProfile = () => {
    onClose();
    navigation.navigate(MainAppRoute.NEW_PROFILE_STACK, {
      screen: NewProfileStackRoute.UPDATE_PERSONAL_INFORMATION,
      params: { onRegistrationCompleted: onValueConfirmed },
    });
  };
  return (
    <BottomModal hasOwnList isVisible={isVisible} onClose={onClose} showModalHandle={false}>
      <KeyboardSafeScrollView extraScrollHeight={isNotchPhone() ? -280 : -220}>
        <Box alignItems="center" marginBottom={4}>
          <ProfileOutline30Icon width={60} height={60} />
          <DrawerHeader>{taxiOfferTexts('login_modal_header')}</DrawerHeader>
          <Text variant="sm" textAlign="center">
            {taxiOfferTexts('login_modal_text')}
          </Text>
        </Box>
        <Login showLoginHeader={false} onLoginCompleted={onValueConfirmed} onProfileCreated={completeProfile} />
        <PrivacyLink />
      </KeyboardSafeScrollView>
    </BottomModal>
  );
}
