import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { getBoxShadow } from '../../design-system/base/getBoxShadow';
import { SafeAreaBox } from '../../design-system/SafeAreaBox';
import { contentWidth } from '../layout/contentWidth';
import { NavigationTopBar } from '../layout/NavigationTopBar';
import { DrawerFooter } from './DrawerFooter';
import { SideDrawer } from './SideDrawer';

interface ChoiceDrawerProps {
  isVisible: boolean;
  title: string;
  /** How its top bar leads back: by an arrow, or by a cross where that drops the changes. */
  closeBy: 'arrow' | 'cross';
  /** Called by the top bar and every other way out but the button. */
  onClose: () => void;
  confirmText: string;
  onConfirm: () => void;
  isConfirmDisabled: boolean;
  children: ReactNode;
}

/** A side drawer in which travellers choose before they confirm. */
export const ChoiceDrawer = ({
  isVisible,
  title,
  closeBy,
  onClose,
  confirmText,
  onConfirm,
  isConfirmDisabled,
  children,
}: ChoiceDrawerProps) => (
  <SideDrawer isVisible={isVisible} onClose={onClose} contentStyle={{ paddingHorizontal: 0, paddingTop: 0 }}>
    <NavigationTopBar
      title={title}
      titleSize="sm"
      hideBackButton={closeBy !== 'arrow'}
      hideCloseButton={closeBy !== 'cross'}
      onGoBack={onClose}
      onClose={onClose}
    />
    <Box flex={1} backgroundColor="cloudy">
      <ScrollView>
        <SafeAreaBox safeEdges={['left', 'right']} style={contentWidth}>
          <Box padding={3} gap={2}>
            {children}
          </Box>
        </SafeAreaBox>
      </ScrollView>
    </Box>
    <Box backgroundColor="white" paddingHorizontal={3} {...getBoxShadow('lg')}>
      <DrawerFooter style={{ marginTop: 14, ...contentWidth }}>
        <Button variant="secondary" size="lg" isDisabled={isConfirmDisabled} onPress={onConfirm}>
          {confirmText}
        </Button>
      </DrawerFooter>
    </Box>
  </SideDrawer>
);
