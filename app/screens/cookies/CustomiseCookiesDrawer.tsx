import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../components/dialogs/BottomDrawer';
import { CustomiseCookieContent } from './CustomiseCookieContent';

interface CustomiseCookiesDrawerProps {
  isVisible: boolean;
  onClose: () => void;
  onAccept: () => void;
}

export function CustomiseCookiesDrawer({ isVisible, onClose, onAccept }: CustomiseCookiesDrawerProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomDrawer
      isVisible={isVisible}
      onClose={onClose}
      disableSwipeDirection
      contentStyle={{ paddingBottom: bottom }}
    >
      <CustomiseCookieContent onAccept={onAccept} />
    </BottomDrawer>
  );
}
