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
import { IsInDialog } from '../../design-system/base/ArrivingTitle';
import { PressArea } from '../../design-system/base/PressArea';
import { IsDialogComing } from '../../design-system/base/useAutoFocus';
import { closeKeyboard } from '../layout/closeKeyboard';
import { KeyboardAvoidingView } from '../layout/KeyboardAvoidingView';
import { usePresence } from '../motion/usePresence';
import { AlertPlace } from './AlertPlace';
import { DialogName } from './DialogName';
import { SwipeContext } from './SwipeArea';
import { useSwipeAway } from './useSwipeAway';
import { LayersAround, useHoldTurn, useTurnToShow } from './useTurnToShow';

export interface ModalLayerProps {
  /** The owner's flag. No gesture changes it: each only calls the owner back. */
  isVisible: boolean;
  children?: ReactNode;
  /** Places the content: the area fills the screen and centres its content, without margins. */
  style?: StyleProp<ViewStyle>;
  /** Where the content comes from and goes to; "center" fades. It may change while the content is shown. */
  enterFrom?: 'center' | 'bottom' | 'right' | 'left';
  /** Milliseconds of each way. */
  animationTiming?: number;
  backdropOpacity?: number;
  onBackdropPress?: (() => void) | undefined;
  /** The phone's back button, Escape in a browser, the screen reader's escape gesture. */
  onBackButtonPress?: (() => void) | undefined;
  /** Without a direction the content can't be swiped away. Downwards only its `SwipeArea`s take the swipe. */
  swipeDirection?: 'down' | 'right' | undefined;
  onSwipeComplete?: (() => void) | undefined;
  onModalShow?: (() => void) | undefined;
  onModalHide?: (() => void) | undefined;
  avoidKeyboard?: boolean | undefined;
  useNativeDriver?: boolean | undefined;
  /** The dialog's name for screen readers in a browser; without it, its first heading. */
  accessibilityLabel?: string | undefined;
}

/** Lays content over the whole screen: under every dialog, drawer and full-screen modal. */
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
  const { isShown, id, path } = useTurnToShow(isVisible);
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
  const holdTurn = useHoldTurn(id, { isMounted, isLeaving: isMounted && !isShown });
  // What is on its way out is not asked again.
  const goBack = isVisible ? onBackButtonPress : undefined;
  useCountAsOpenLayer(isMounted, goBack);

  // iOS hides only what lies on top of a layer that is told to hide, and the layer itself stays, unseen, over the app. What is
  // removed goes from the top.
  if (!isMounted && Platform.OS !== 'web') return null;
  return (
    <LayersAround value={path}>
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
          <MovingContent {...{ away, isVisible, enterFrom, swipeDirection, onSwipeComplete, goBack, style }}>
            <IsDialogComing value={Platform.OS === 'android' && !hasCome}>{children}</IsDialogComing>
          </MovingContent>
        </KeyboardAvoidingView>
        <AlertPlace isOpen={isShown} />
      </ScreenModal>
    </LayersAround>
  );
}

/**
 * Android takes a layer away while its screen is covered or in a tab out of sight, and brings it back only when something about
 * it changes.
 */
function ScreenModal(props: ModalProps) {
  const navigation = use(NavigationContext);
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useEffect(
    () => (Platform.OS === 'android' ? navigation?.addListener('focus', countReturn) : undefined),
    [navigation],
  );
  return <Modal {...props} {...(returns > 0 && { testID: `layer after ${returns} returns` })} />;
}

/** Milliseconds in which a press can't be meant for a layer that has just come. */
const TOO_SOON = 300;

interface BackdropProps {
  /** What is on its way out takes no press. */
  isVisible: boolean;
  isShown: boolean;
  opacity: Animated.AnimatedInterpolation<number>;
  onPress: (() => void) | undefined;
}

/** Darkens what lies below a layer. */
function Backdrop({ isVisible, isShown, opacity, onPress }: BackdropProps) {
  const openedAt = useRef(0);
  useEffect(() => {
    if (isShown) openedAt.current = Date.now();
  }, [isShown]);
  /**
   * A press meant for what lay there before doesn't close the layer again. A double tap is told by its area, however late. While
   * there is a keyboard, a press beside the field is meant for that: the layer would go with all that was typed.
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
  /** 0 in place, 1 outside the screen. */
  away: Animated.Value;
  goBack: (() => void) | undefined;
}

/** Comes in and goes out with the layer, or with the finger that swipes it away. */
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
      // What is on its way out takes no second press.
      pointerEvents={isVisible ? 'box-none' : 'none'}
      style={[styles.fill, styles.area, style, getMovement(enterFrom, away, distance)]}
    >
      <SwipeContext value={swipeDirection === 'down' ? swipe : undefined}>
        {/* It lies over the tabs. */}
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
