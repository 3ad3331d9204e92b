import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useReducer, useRef, useState } from 'react';
import {
  Animated,
  Modal,
  type ModalProps,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useCountAsOpenLayer } from '../../core/navigation/openLayers';
import { IsInDialog } from '../../design-system/base/FocusedScreenTitle';
import { PressArea } from '../../design-system/base/PressArea';
import { IsDialogComing } from '../../design-system/base/useAutoFocus';
import { useIsScreenInFront } from '../../platform/useIsScreenInFront';
import { closeKeyboard } from '../layout/closeKeyboard';
import { KeyboardAvoidingView } from '../layout/KeyboardAvoidingView';
import { usePresence } from '../motion/usePresence';
import { AlertOutlet } from './AlertOutlet';
import { DialogName } from './DialogName';
import { SwipeContext } from './SwipeArea';
import { useSwipeAway } from './useSwipeAway';
import { ParentLayers, useBlockOtherLayers, useWaitForOtherLayers } from './useWaitForOtherLayers';

export interface ModalLayerProps {
  /** Set by the owner. Gestures only call the callbacks below; they never hide the layer by themselves. */
  isVisible: boolean;
  children?: ReactNode;
  /** Style of the full-screen area around the content, which is centred without margins by default. */
  style?: StyleProp<ViewStyle>;
  /** Direction from which the content appears and to which it leaves; "center" fades. May change while it is shown. */
  enterFrom?: 'center' | 'bottom' | 'right' | 'left';
  /** Milliseconds to appear, and to disappear. */
  animationTiming?: number;
  backdropOpacity?: number;
  onBackdropPress?: (() => void) | undefined;
  /** Called by the back button, Escape in a browser, and the screen reader's escape gesture. */
  onBackButtonPress?: (() => void) | undefined;
  /** If missing, the content can't be swiped away. Swiping down only works on a `SwipeArea`. */
  swipeDirection?: 'down' | 'right' | undefined;
  onSwipeComplete?: (() => void) | undefined;
  onModalShow?: (() => void) | undefined;
  onModalHide?: (() => void) | undefined;
  avoidKeyboard?: boolean | undefined;
  useNativeDriver?: boolean | undefined;
  /** The dialog's name for screen readers in a browser. Default: its first heading. */
  accessibilityLabel?: string | undefined;
}

/** Shows content above the whole screen. All dialogs, drawers and full-screen modals use it. */
export function ModalLayer({
  isVisible,
  children,
  style,
  enterFrom = 'center',
  backdropOpacity = 0.6,
  onBackdropPress,
  onBackButtonPress,
  swipeDirection,
  onSwipeComplete,
  onModalShow,
  onModalHide,
  animationTiming = 300,
  avoidKeyboard = false,
  useNativeDriver,
  accessibilityLabel,
}: ModalLayerProps) {
  const { isShown, id, path } = useWaitForOtherLayers(isVisible);
  const [hasCome, setHasCome] = useState(false);
  const { isMounted, away } = usePresence({
    isVisible: isShown,
    duration: animationTiming,
    animatesFirst: true,
    useNativeDriver,
    onShown: () => {
      setHasCome(true);
      onModalShow?.();
    },
    onGone: () => {
      setHasCome(false);
      onModalHide?.();
    },
  });
  const holdTurn = useBlockOtherLayers(id, { isMounted, isLeaving: isMounted && !isShown });
  // A closing layer ignores the back button.
  const goBack = isVisible ? onBackButtonPress : undefined;
  useCountAsOpenLayer(isMounted, goBack);
  const isLeftOpen = useIsLeftOpen();

  // Removed rather than hidden: iOS hides only what is above a hidden modal and leaves the modal itself invisibly on
  // top.
  if (!isMounted || isLeftOpen) return null;
  return (
    <ParentLayers value={path}>
      <ScreenModal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        visible={isMounted}
        onShow={holdTurn}
        onRequestClose={goBack}
        supportedOrientations={['portrait', 'landscape']}
      >
        <DialogName name={accessibilityLabel} isClosing={!isVisible} />
        <Backdrop
          isVisible={isVisible}
          isShown={isShown}
          opacity={away.interpolate({ inputRange: [0, 1], outputRange: [backdropOpacity, 0] })}
          onPress={onBackdropPress}
        />
        <KeyboardAvoidingView behavior="padding" enabled={avoidKeyboard} style={styles.fill} pointerEvents="box-none">
          <MovingContent
            away={away}
            isVisible={isVisible}
            enterFrom={enterFrom}
            swipeDirection={swipeDirection}
            onSwipeComplete={onSwipeComplete}
            goBack={goBack}
            style={style}
          >
            <IsDialogComing value={Platform.OS === 'android' && !hasCome}>{children}</IsDialogComing>
          </MovingContent>
        </KeyboardAvoidingView>
        <AlertOutlet isOpen={isShown} />
      </ScreenModal>
    </ParentLayers>
  );
}

/**
 * Whether React hides the layer's screen, as it does when a login ends. Android then only makes the screen invisible and
 * leaves the modal open.
 */
function useIsLeftOpen(): boolean {
  const [isLeftOpen, setIsLeftOpen] = useState(false);
  useEffect(() => {
    setIsLeftOpen(false);
    return () => setIsLeftOpen(Platform.OS === 'android');
  }, []);
  return isLeftOpen;
}

/**
 * Android removes a modal while its screen is covered or in a hidden tab, and only restores it when a prop changes. But it
 * shows a new modal at once, above any other screen, so a new one waits for its own screen.
 */
function ScreenModal(props: ModalProps) {
  const navigation = use(NavigationContext);
  const isInFront = useIsScreenInFront();
  const [canOpen, setCanOpen] = useState(isInFront || Platform.OS !== 'android');
  if (isInFront && !canOpen) setCanOpen(true);
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useEffect(
    () => (Platform.OS === 'android' ? navigation?.addListener('focus', countReturn) : undefined),
    [navigation],
  );
  if (!canOpen) return null;
  return <Modal {...props} {...(returns > 0 && { testID: `layer after ${returns} returns` })} />;
}

/** Milliseconds after opening in which presses on the backdrop are ignored. */
const TOO_SOON = 300;

interface BackdropProps {
  /** False while the layer closes, when presses are ignored. */
  isVisible: boolean;
  isShown: boolean;
  opacity: Animated.AnimatedInterpolation<number>;
  onPress: (() => void) | undefined;
}

/** The dark area behind a layer. Pressing it closes the layer. */
function Backdrop({ isVisible, isShown, opacity, onPress }: BackdropProps) {
  const openedAt = useRef(0);
  useEffect(() => {
    if (isShown) openedAt.current = Date.now();
  }, [isShown]);
  /**
   * Ignores presses that come right after opening, as they were meant for the screen below. While the keyboard is open,
   * a press only closes the keyboard, so that typed text isn't lost.
   */
  const press = () => {
    if (Date.now() - openedAt.current >= TOO_SOON && !closeKeyboard()) onPress?.();
  };
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: 'black', opacity }]}>
      <PressArea
        testID="backdrop"
        accessible={false}
        onPress={isVisible ? press : undefined}
        style={{ flex: 1, cursor: 'auto' }}
      />
    </Animated.View>
  );
}

interface MovingContentProps
  extends Pick<
    ModalLayerProps,
    'isVisible' | 'children' | 'style' | 'enterFrom' | 'swipeDirection' | 'onSwipeComplete'
  > {
  /** 0 when in place, 1 when outside the screen. */
  away: Animated.Value;
  goBack: (() => void) | undefined;
}

/** The layer's content, which moves in and out, or follows the finger that swipes it away. */
function MovingContent({
  away,
  isVisible,
  enterFrom,
  swipeDirection,
  onSwipeComplete,
  goBack,
  style,
  children,
}: MovingContentProps) {
  const { width, height } = useWindowDimensions();
  const distance = enterFrom === 'right' || enterFrom === 'left' ? width : height;
  const swipe = useSwipeAway({ away, distance, swipeDirection, onSwipeComplete, isVisible });
  return (
    <Animated.View
      {...(swipeDirection === 'right' && swipe)}
      accessibilityViewIsModal
      onAccessibilityEscape={goBack}
      // No second press while the layer closes.
      pointerEvents={isVisible ? 'box-none' : 'none'}
      style={[styles.fill, styles.area, style, getMovement(enterFrom, away, distance)]}
    >
      <SwipeContext value={swipeDirection === 'down' ? swipe : undefined}>
        {/* The layer covers the tab bar, so its content needn't reserve space for it. */}
        <BottomTabBarHeightContext value={undefined}>
          <IsInDialog value>{children}</IsInDialog>
        </BottomTabBarHeightContext>
      </SwipeContext>
    </Animated.View>
  );
}

function getMovement(enterFrom: ModalLayerProps['enterFrom'], away: Animated.Value, distance: number) {
  const move = (by: number) => away.interpolate({ inputRange: [0, 1], outputRange: [0, by] });
  if (enterFrom === 'right') return { transform: [{ translateX: move(distance) }] };
  if (enterFrom === 'left') return { transform: [{ translateX: move(-distance) }] };
  if (enterFrom === 'bottom') return { transform: [{ translateY: move(distance) }] };
  const opacity = away.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return { opacity, transform: [{ translateY: move(24) }] };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  area: { justifyContent: 'center' },
});
