import type { ReactElement, ReactNode } from 'react';
import { ScrollView, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { useTheme } from '../../design-system/OrbelProvider';
import { contentWidth } from '../layout/contentWidth';
import { DrawerHandle } from './DrawerHandle';
import { DrawerHeader } from './DrawerHeader';
import { DrawerProvider } from './DrawerProvider';
import { ModalLayer } from './ModalLayer';
import { SwipeArea } from './SwipeArea';

interface BottomModalProps {
  isVisible: boolean;
  /** Called by the backdrop, the back button, a swipe down, the handle and the close icon. */
  onClose: () => void;
  headerText?: string;
  /** Replaces the header text and the close icon. */
  headerComponent?: ReactElement;
  hideHeader?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  showModalHandle?: boolean;
  /** Default: shown if there is no handle. */
  showCloseIcon?: boolean;
  buttonText?: string;
  onButtonPressed?: () => void;
  isLoading?: boolean;
  disableSwipeDirection?: boolean;
  /** Set this if the content scrolls by itself. */
  hasOwnList?: boolean;
  shouldBeFullHeight?: boolean;
  /** Style of the sheet, such as its height and padding. */
  style?: StyleProp<ViewStyle>;
  useNativeDriver?: boolean;
  children?: ReactNode;
}

/** A sheet at the bottom of the screen, with a header and optionally a button. */
export function BottomModal({
  isVisible,
  onClose,
  showModalHandle = true,
  buttonText,
  onButtonPressed,
  isLoading = false,
  disableSwipeDirection = false,
  hasOwnList = false,
  shouldBeFullHeight = false,
  style,
  useNativeDriver,
  children,
  ...header
}: BottomModalProps) {
  const { spacing } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  return (
    <DrawerProvider onClose={onClose} textAlign="center">
      <ModalLayer
        isVisible={isVisible}
        enterFrom="bottom"
        onBackdropPress={onClose}
        onBackButtonPress={onClose}
        swipeDirection={disableSwipeDirection ? undefined : 'down'}
        onSwipeComplete={onClose}
        avoidKeyboard
        useNativeDriver={useNativeDriver}
        style={{ justifyContent: 'flex-end' }}
      >
        <Box
          backgroundColor="white"
          borderTopLeftRadius="lg"
          borderTopRightRadius="lg"
          paddingTop={1}
          paddingHorizontal={3}
          flexShrink={1}
          height={shouldBeFullHeight ? height - top : undefined}
          maxHeight={height - top - (shouldBeFullHeight ? 0 : spacing[6])}
          style={[contentWidth, { paddingBottom: bottom + spacing[3] }, style]}
        >
          {showModalHandle ? <DrawerHandle onClose={onClose} /> : null}
          <Header {...header} showCloseIcon={header.showCloseIcon ?? !showModalHandle} />
          {hasOwnList || shouldBeFullHeight ? (
            <Box flexShrink={1} flexGrow={shouldBeFullHeight ? 1 : 0}>
              {children}
            </Box>
          ) : (
            <ScrollView keyboardShouldPersistTaps="handled" style={{ flexGrow: 0, flexShrink: 1 }}>
              {children}
            </ScrollView>
          )}
          {buttonText ? (
            <Button variant="primary" size="lg" marginTop={3} isLoading={isLoading} onPress={onButtonPressed}>
              {buttonText}
            </Button>
          ) : null}
        </Box>
      </ModalLayer>
    </DrawerProvider>
  );
}

type HeaderProps = Pick<
  BottomModalProps,
  'headerText' | 'headerComponent' | 'hideHeader' | 'headerStyle' | 'showCloseIcon'
>;

function Header({ headerText, headerComponent, hideHeader, headerStyle, showCloseIcon }: HeaderProps) {
  if (hideHeader || (!headerComponent && !headerText && !showCloseIcon)) return null;
  if (headerComponent) return <SwipeArea style={headerStyle}>{headerComponent}</SwipeArea>;
  return (
    <Box style={headerStyle}>
      <DrawerHeader hasCloseButton={showCloseIcon}>{headerText}</DrawerHeader>
    </Box>
  );
}
