import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '../../core/device/device';
import { colors } from '../colors';
import { SIZES } from '../SIZES';
import { DrawerProvider } from './DrawerProvider';
import { ModalLayer } from './ModalLayer';

interface SideDrawerProps {
  isVisible: boolean;
  /** Called by a swipe to the right, the backdrop and the back button; the owner then hides the drawer. */
  onClose: () => void;
  children?: ReactNode;
  textAlign?: TextStyle['textAlign'];
  onModalShow?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A page for a choice, which slides in from the right. */
export function SideDrawer({
  isVisible,
  onClose,
  children,
  textAlign = 'center',
  onModalShow,
  contentStyle,
}: SideDrawerProps) {
  const { height } = useWindowDimensions();
  const { top, left, right } = useSafeAreaInsets();
  const frame = {
    height,
    backgroundColor: colors.white,
    paddingHorizontal: Math.max(SIZES.MD, left, right),
    paddingTop: isAndroid() ? top + SIZES.MD : Math.max(top, SIZES.MD),
  };
  return (
    <DrawerProvider onClose={onClose} textAlign={textAlign}>
      <ModalLayer
        isVisible={isVisible}
        enterFrom="right"
        animationTiming={450}
        swipeDirection="right"
        onSwipeComplete={onClose}
        onBackdropPress={onClose}
        onBackButtonPress={onClose}
        onModalShow={onModalShow}
      >
        <View style={[frame, contentStyle]}>{children}</View>
      </ModalLayer>
    </DrawerProvider>
  );
}
