import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../components/dialogs/BottomDrawer';
import { isIos } from '../../core/device/device';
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
      contentStyle={{ paddingBottom: isIos() ? bottom : 0 }}
    >
      <CustomiseCookieContent onAccept={onAccept} />
    </BottomDrawer>
  );
}
