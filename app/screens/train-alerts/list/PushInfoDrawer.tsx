import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { Box } from '../../../design-system/Box';
import { NotificationFill30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';

interface PushInfoDrawerProps {
  isVisible: boolean;
  onClose: () => void;
}

export const PushInfoDrawer = ({ isVisible, onClose }: PushInfoDrawerProps) => (
  <BottomDrawer isVisible={isVisible} onClose={onClose} contentStyle={{ paddingBottom: useSafeAreaInsets().bottom }}>
    <Box alignItems="center" paddingTop={2} paddingBottom={5}>
      <NotificationFill30Icon color="primaryGreen" />
      <DrawerHeader>{text('push_info_title')}</DrawerHeader>
      <Text variant="sm" textAlign="center">
        {text('push_info_settings_text')}
      </Text>
    </Box>
  </BottomDrawer>
);
