/*
 * Covers the screen with a white layer that holds the caller's content and, if wanted, a close
 * button. The button type also decides the direction of entry: 'exit' comes from the bottom, the
 * others from the right. Backdrop, the phone's back button and the close button all lead to the
 * same onClose.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ModalLayer } from '../../../components/dialogs/ModalLayer';
import { Box } from '../../../design-system/Box';
import { CloseButton } from '../../../design-system/CloseButton';
import { taxiTexts } from '../taxiTexts';
import { useTopOfButtons } from './useTopOfButtons';

interface TaxiFullScreenModalBasicProps {
  isVisible: boolean;
  /**
   * Without it there is no close button, whatever the button type, and the back button does
   * nothing here. The caller must then hide the modal in another way.
   */
  onClose?: () => void;
  children?: ReactNode;
  /**
   * Applies to the white box around the content, not to the layer behind it.
   */
  style?: StyleProp<ViewStyle>;
  /** 'exit' places the close button on the right, 'back' on the left. */
  buttonType?: 'exit' | 'back' | 'none';
  /** Use white on a dark background. */
  buttonColor?: 'black' | 'white';
}

export const TaxiFullScreenModalBasic = ({
  isVisible,
  onClose,
  children,
  style,
  buttonType = 'exit',
  buttonColor = 'black',
}: TaxiFullScreenModalBasicProps) => (
  <ModalLayer
    isVisible={isVisible}
    enterFrom={buttonType === 'exit' ? 'bottom' : 'right'}
    backdropOpacity={0}
    onBackdropPress={onClose}
    onBackButtonPress={onClose}
    useNativeDriver
  >
    <Box flex={1} backgroundColor="white" style={style}>
      {onClose && buttonType !== 'none' ? (
        <ModalButton side={buttonType} color={buttonColor} onClose={onClose} />
      ) : null}
      {children}
    </Box>
  </ModalLayer>
);

interface ModalButtonProps {
  /**
   * There is no 'none' here, because the modal then leaves the button out.
   */
  side: 'exit' | 'back';
  color: 'black' | 'white';
  onClose: () => void;
}

/**
 * Lies above the content without taking up space, so the content must itself keep the corner free.
 */
function ModalButton({ side, color, onClose }: ModalButtonProps) {
  const top = useTopOfButtons();
  return (
    <Box position="absolute" zIndex="docked" style={[{ top }, side === 'exit' ? { right: 24 } : { left: 24 }]}>
      <CloseButton size="sm" color={color} accessibilityLabel={taxiTexts('close')} onPress={onClose} />
    </Box>
  );
}
