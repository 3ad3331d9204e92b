import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { SIZES } from '../../../components/SIZES';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { bottomLoginModalTexts } from './bottomLoginModalTexts';
import { Login } from './Login';
import { PrivacyLink } from './PrivacyLink';

interface BottomLoginModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called after a sign-in or, for a new account, after the registration. */
  onValueConfirmed: () => void;
  headerText?: string;
  onModalShow?: () => void;
  onModalHide?: () => void;
}

/** Asks for a sign-in during another task, which continues afterwards. */
export function BottomLoginModal({
  isVisible,
  onClose,
  onValueConfirmed,
  headerText = bottomLoginModalTexts('title'),
  onModalShow,
  onModalHide,
}: BottomLoginModalProps) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  // The registration takes minutes, so the newest version of the callback must be called at its end.
  const confirm = useLatestValue(onValueConfirmed);
  const openRegistration = () => {
    onClose();
    navigation.navigate(MainAppRoute.NEW_PROFILE_STACK, {
      screen: NewProfileStackRoute.UPDATE_PERSONAL_INFORMATION,
      params: { onRegistrationCompleted: () => confirm.current() },
    });
  };
  return (
    <BottomDrawer
      isVisible={isVisible}
      onClose={onClose}
      onModalShow={onModalShow}
      onModalHide={onModalHide}
      contentStyle={{ paddingBottom: bottom || SIZES.SM }}
    >
      <DrawerHeader size="small">{headerText}</DrawerHeader>
      <Box style={{ marginTop: 20, marginBottom: SIZES.XXLG }}>
        <Login onLoginCompleted={onValueConfirmed} onProfileCreated={openRegistration} />
        <PrivacyLink />
      </Box>
    </BottomDrawer>
  );
}
