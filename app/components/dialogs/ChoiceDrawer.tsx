import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { getBoxShadow } from '../../design-system/base/getBoxShadow';
import { Column } from '../layout/Column';
import { NavigationTopBar } from '../layout/NavigationTopBar';
import { Page } from '../layout/Page';
import { DrawerFooter } from './DrawerFooter';
import { SideDrawer } from './SideDrawer';

interface ChoiceDrawerProps {
  isVisible: boolean;
  title: string;
  /** The close button's icon: an arrow, or a cross if closing discards changes. */
  closeBy: 'arrow' | 'cross';
  /** Called by the top bar and every other way to close, except the confirm button. */
  onClose: () => void;
  confirmText: string;
  onConfirm: () => void;
  isConfirmDisabled: boolean;
  children: ReactNode;
}

/** A side drawer for choices that the traveller confirms with a button. */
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
    <Page
      backgroundColor="cloudy"
      padding={3}
      gap={2}
      header={
        <Box backgroundColor="white">
          <NavigationTopBar
            title={title}
            titleSize="sm"
            hideBackButton={closeBy !== 'arrow'}
            hideCloseButton={closeBy !== 'cross'}
            onGoBack={onClose}
            onClose={onClose}
          />
        </Box>
      }
      bar={
        <Box backgroundColor="white" {...getBoxShadow('lg')}>
          <Column paddingHorizontal={3}>
            <DrawerFooter style={{ marginTop: 14 }}>
              <Button variant="secondary" size="lg" isDisabled={isConfirmDisabled} onPress={onConfirm}>
                {confirmText}
              </Button>
            </DrawerFooter>
          </Column>
        </Box>
      }
    >
      {children}
    </Page>
  </SideDrawer>
);
