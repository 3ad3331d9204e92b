import type { ReactElement } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { CloseButton } from '../../design-system/CloseButton';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { ButtonPair } from '../buttons/ButtonPair';
import { useIsLandscape } from '../layout/useOrientation';
import { DialogBody } from './DialogBody';
import { Modal } from './Modal';

interface PicturePopupProps {
  isVisible: boolean;
  /** Called by the close button, the backdrop and the back button. */
  onClose: () => void;
  /** Called when the popup has faded out. */
  onHide: () => void;
  /** Draws the picture at the card's width. Not called in landscape, where there is no space for it. */
  renderPicture: (width: number) => ReactElement;
  heading: string;
  text: string;
  laterText: string;
  onLater: () => void;
  acceptText: string;
  onAccept: () => void;
}

/** A popup about something new, to try now or later. */
export function PicturePopup({
  isVisible,
  onClose,
  onHide,
  renderPicture,
  heading,
  text,
  ...actions
}: PicturePopupProps) {
  const { borderRadii, spacing } = useTheme();
  const window = useWindowDimensions();
  const isLandscape = useIsLandscape();
  const width = Math.min(window.width, window.height) - 2 * spacing[4];
  return (
    <Modal
      isVisible={isVisible}
      onRequestClose={onClose}
      onModalHide={onHide}
      modalStyle={{ marginHorizontal: spacing[3] }}
      contentStyle={{ alignSelf: 'center', width, borderRadius: borderRadii.md }}
    >
      <DialogBody>
        {isLandscape ? null : renderPicture(width)}
        <Box marginTop={isLandscape ? 8 : 0} marginHorizontal={4} marginBottom={2}>
          <Text variant="lg" fontWeight="bold" textAlign="center" marginBottom={2} accessibilityRole="header">
            {heading}
          </Text>
          <Text variant="sm" textAlign="center">
            {text}
          </Text>
        </Box>
      </DialogBody>
      <Box position="absolute" style={{ top: spacing[2], right: spacing[2] }}>
        <CloseButton size="sm" color="darkGrey" onPress={onClose} />
      </Box>
      <ButtonPair marginHorizontal={3} marginTop={2} marginBottom={4}>
        <Button variant="tertiary" size="md" onPress={actions.onLater}>
          {actions.laterText}
        </Button>
        <Button variant="primary" size="md" onPress={actions.onAccept}>
          {actions.acceptText}
        </Button>
      </ButtonPair>
    </Modal>
  );
}
