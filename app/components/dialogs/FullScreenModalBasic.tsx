import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import { ModalLayer } from './ModalLayer';

interface FullScreenModalBasicProps {
  isVisible: boolean;
  onClose: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** An empty full-screen modal. Its content must provide a way to close it. */
export const FullScreenModalBasic = ({ isVisible, onClose, children, style }: FullScreenModalBasicProps) => (
  <ModalLayer
    isVisible={isVisible}
    enterFrom="bottom"
    backdropOpacity={0}
    onBackdropPress={onClose}
    onBackButtonPress={onClose}
  >
    <Box flex={1} backgroundColor="white" style={style}>
      {children}
    </Box>
  </ModalLayer>
);
