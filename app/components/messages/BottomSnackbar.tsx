import { useAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import { Animated, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoginState } from '../../core/session/loginState';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import { Toast } from '../../design-system/Toast';
import { announce } from '../../platform/screenReader';
import { contentWidth } from '../layout/contentWidth';
import { useKeyboardLift } from '../layout/useKeyboardLift';
import { SIZES } from '../SIZES';

export interface BottomSnackbarState {
  text: string | null;
  variant: 'success' | 'info' | 'error' | null;
  /** Distance from the bottom safe-area edge. Default: above the tab bar. */
  yPosition?: number;
}

const EMPTY: BottomSnackbarState = { text: null, variant: null };
const SHOWN_FOR = 3000;
const SLIDE_DISTANCE = 80;
const TAB_BAR_HEIGHT = 60;
const INSPECTION_BUTTON_HEIGHT = 70;

/** Set this to show a short message near the bottom of any screen. The snackbar clears it. */
export const bottomSnackbarStateAtom = createAtom({
  key: GlobalStateKeys.BottomSnackbarState,
  owner: 'phone',
  default: EMPTY,
});

/**
 * Whether the inspection button is shown because the traveller has a ticket. The shell sets this before the first
 * screen.
 */
export const inspectionButton = { useIsShown: (): boolean => false };

export function usePositionAdjustedToInspectionButton(yPosition?: number): number {
  const { bottom } = useSafeAreaInsets();
  const [{ isLoggedIn }] = useLoginState();
  const hasInspectionButton = inspectionButton.useIsShown();
  if (yPosition) return yPosition + bottom;
  const lift = isLoggedIn && hasInspectionButton ? INSPECTION_BUTTON_HEIGHT : 0;
  return TAB_BAR_HEIGHT + bottom + SIZES.XS + lift;
}

export function BottomSnackbar() {
  const [state, setState] = useAtom(bottomSnackbarStateAtom);
  const { text, variant, yPosition } = state;
  const { spacing } = useTheme();
  const bottom = usePositionAdjustedToInspectionButton(yPosition);
  const lift = useKeyboardLift(bottom);
  const slide = useRef(new Animated.Value(0)).current;
  const opacity = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (!state.text && !state.variant) return;
    if (state.text) announce(state.text);
    const appear = Animated.parallel([
      Animated.spring(slide, { toValue: 1, velocity: 10, useNativeDriver: Platform.OS !== 'web' }),
      Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver: Platform.OS !== 'web' }),
    ]);
    const disappear = Animated.sequence([
      Animated.timing(opacity, { toValue: 0, duration: 150, useNativeDriver: Platform.OS !== 'web' }),
      Animated.timing(slide, { toValue: 0, duration: 100, useNativeDriver: Platform.OS !== 'web' }),
    ]);
    appear.start();
    const timer = setTimeout(() => disappear.start(({ finished }) => finished && setState(EMPTY)), SHOWN_FOR);
    return () => {
      clearTimeout(timer);
      disappear.stop();
    };
  }, [state, setState, slide, opacity]);

  if (!text || !variant) return null;
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [SLIDE_DISTANCE, 0] });
  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: spacing[2],
        right: spacing[2],
        bottom,
        opacity,
        transform: [{ translateY: lift }, { translateY }],
      }}
    >
      <Box style={contentWidth}>
        <Toast variant={variant} actionType="none">
          {text}
        </Toast>
      </Box>
    </Animated.View>
  );
}
