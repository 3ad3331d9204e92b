import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../../design-system/Box';
import { useTextGrowth } from '../../design-system/base/useTextGrowth';
import { useTheme } from '../../design-system/OrbelProvider';
import { contentWidth } from '../layout/contentWidth';
import { LOW_WINDOW } from '../layout/useIsLowWindow';
import { useIsLandscape } from '../layout/useOrientation';
import { DrawerHandle } from './DrawerHandle';
import { DrawerProvider } from './DrawerProvider';
import { ModalLayer } from './ModalLayer';

interface BottomDrawerProps {
  isVisible: boolean;
  /** Called by the handle, the backdrop, the back button and a swipe down; the owner then hides the drawer. */
  onClose: () => void;
  children?: ReactNode;
  onModalShow?: () => void;
  onModalHide?: () => void;
  avoidKeyboard?: boolean;
  /** Alignment of the `DrawerHeader`. */
  textAlign?: TextStyle['textAlign'];
  contentStyle?: StyleProp<ViewStyle>;
  onContentLayout?: ViewProps['onLayout'];
  disableSwipeDirection?: boolean;
  /** Name of the current step. When it changes, the drawer scrolls back to the top. */
  step?: string;
  /** Set this if the content scrolls by itself. */
  hasOwnList?: boolean;
  /** Stays visible below the scrolling content. */
  footer?: ReactNode;
}

/** A sheet at the bottom of the screen, as high as its content allows. */
export const BottomDrawer = ({ textAlign = 'center', ...props }: BottomDrawerProps) => (
  <DrawerProvider onClose={props.onClose} textAlign={textAlign}>
    <BaseBottomDrawer {...props} />
  </DrawerProvider>
);

function BaseBottomDrawer({
  isVisible,
  onClose,
  children,
  onModalShow,
  onModalHide,
  avoidKeyboard = false,
  contentStyle,
  onContentLayout,
  disableSwipeDirection = false,
  step,
  hasOwnList = false,
  footer,
}: Omit<BottomDrawerProps, 'textAlign'>) {
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const isLandscape = useIsLandscape();
  // As wide as in portrait, and wider for larger texts.
  const width = Math.min(height * useTextGrowth(), contentWidth.maxWidth);
  return (
    <ModalLayer
      isVisible={isVisible}
      enterFrom="bottom"
      animationTiming={450}
      swipeDirection={isLandscape || disableSwipeDirection ? undefined : 'down'}
      onSwipeComplete={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      onModalShow={onModalShow}
      onModalHide={onModalHide}
      avoidKeyboard={avoidKeyboard}
      style={[{ justifyContent: 'flex-end' }, isLandscape && { alignSelf: 'center', width }]}
    >
      <Box
        backgroundColor="white"
        borderTopLeftRadius="lg"
        borderTopRightRadius="lg"
        paddingTop={1}
        paddingHorizontal={3}
        maxHeight={height - spacing[6] - top}
        flexShrink={1}
        style={contentStyle}
        onLayout={onContentLayout}
      >
        <DrawerHandle onClose={onClose} />
        {/* Ignores the text size: in landscape a switch would remount the content and lose its state. */}
        {hasOwnList && height >= LOW_WINDOW ? (
          children
        ) : (
          <ScrollView key={step} keyboardShouldPersistTaps="handled" style={{ flexGrow: 0, flexShrink: 1 }}>
            {children}
          </ScrollView>
        )}
        {footer}
      </Box>
    </ModalLayer>
  );
}
