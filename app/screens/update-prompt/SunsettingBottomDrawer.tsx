import { ScrollView } from 'react-native';
import { BottomDrawer } from '../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../components/dialogs/DrawerHeader';
import { Button } from '../../design-system/Button';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { ForestAnimation } from './ForestAnimation';
import { sunsettingTexts as text } from './sunsettingTexts';

interface SunsettingBottomDrawerProps {
  isVisible: boolean;
  onCancelPressed: () => void;
  handleOpenStoreButtonPressed: () => void;
}

export function SunsettingBottomDrawer({
  isVisible,
  onCancelPressed,
  handleOpenStoreButtonPressed,
}: SunsettingBottomDrawerProps) {
  const { colors } = useTheme();
  return (
    <BottomDrawer
      hasOwnList
      isVisible={isVisible}
      onClose={onCancelPressed}
      contentStyle={{ backgroundColor: colors.darkTeal }}
    >
      <ScrollView contentContainerStyle={{ alignItems: 'center' }}>
        <ForestAnimation type="bottomsheet" />
        <DrawerHeader color="white">{text('tavo_can_update_header')}</DrawerHeader>
        <Text variant="sm" color="white" textAlign="center">
          {text('tavo_can_update_text')}
        </Text>
        <DrawerFooter style={{ alignSelf: 'stretch' }}>
          <Button variant="secondary" size="lg" onPress={handleOpenStoreButtonPressed}>
            {text('update')}
          </Button>
        </DrawerFooter>
      </ScrollView>
    </BottomDrawer>
  );
}
