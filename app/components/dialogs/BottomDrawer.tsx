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
  /** How `DrawerHeader` stands in this drawer. */
  textAlign?: TextStyle['textAlign'];
  contentStyle?: StyleProp<ViewStyle>;
  onContentLayout?: ViewProps['onLayout'];
  disableSwipeDirection?: boolean;
  /** Names what is shown, where one thing makes way for another: each begins at its top. */
  step?: string;
  /** Its content scrolls by itself. */
  hasOwnList?: boolean;
  /** Stays in sight below what scrolls. */
  footer?: ReactNode;
}

/** The app's bottom sheet: as high as its content, up to almost the whole screen. */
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
  // As wide as on the phone upright, and wider for larger letters.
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
        {/* Whatever the size of the letters: on a phone that is turned, the content must not begin anew. */}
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
