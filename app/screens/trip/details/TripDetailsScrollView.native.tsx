import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '../../../components/colors';
import { reportIsAtTop } from '../../../components/layout/reportIsAtTop';
import { useLoginState } from '../../../core/session/loginState';
import { Box } from '../../../design-system/Box';
import { SPINNER_LOADING_POSITION, Spinner } from './Spinner';
import type { TripDetailsScrollViewProps } from './TripDetailsScrollViewProps';

/** Visible when iOS scrolls past the end. */
const belowEnd = { bottom: -300, height: 300, width: '100%' } as const;

/** A scroll view with pull-to-refresh. */
export function TripDetailsScrollView({
  isRefreshing,
  onRefresh,
  scrollIsOnTop,
  onScrollIsOnTop,
  backgroundColor = colors.blueGrey05,
  topColor = colors.white,
  children,
}: TripDetailsScrollViewProps) {
  const [{ isLoggedIn }] = useLoginState();
  const spinnerPosition = useSharedValue(0);
  const [spinnerIsPlaying, setSpinnerIsPlaying] = useState(false);
  const isPulling = useSharedValue(false);
  const canPull = isLoggedIn && onRefresh !== undefined && !spinnerIsPlaying;
  const handleComplete = () => {
    setSpinnerIsPlaying(true);
    onRefresh?.();
  };
  const scroll = Gesture.Native();
  const pull = Gesture.Pan()
    .failOffsetX([-5, 5])
    .activeOffsetY(10)
    .simultaneousWithExternalGesture(scroll)
    .onStart(() => {
      isPulling.value = canPull && scrollIsOnTop;
    })
    .onUpdate(({ translationY }) => {
      if (isPulling.value) spinnerPosition.value = translationY;
    })
    .onEnd(() => {
      if (!isPulling.value) return;
      if (spinnerPosition.value >= SPINNER_LOADING_POSITION) {
        spinnerPosition.value = withTiming(SPINNER_LOADING_POSITION, { duration: 200 });
        scheduleOnRN(handleComplete);
      } else if (spinnerPosition.value !== 0) {
        spinnerPosition.value = withTiming(0, { duration: 500 });
      }
    });
  return (
    <Box flex={1} overflow="hidden">
      <GestureDetector gesture={scroll}>
        <ScrollView
          {...reportIsAtTop(onScrollIsOnTop)}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={{ flex: 1, backgroundColor: topColor }}
          contentContainerStyle={{ flexGrow: 1, paddingBottom: 100, backgroundColor }}
        >
          <GestureDetector gesture={pull}>
            <Animated.View style={{ flexGrow: 1 }}>{children}</Animated.View>
          </GestureDetector>
          <Box position="absolute" style={{ ...belowEnd, backgroundColor }} />
        </ScrollView>
      </GestureDetector>
      <Spinner
        spinnerPosition={spinnerPosition}
        isRefreshing={isRefreshing}
        spinnerIsPlaying={spinnerIsPlaying}
        setSpinnerIsPlaying={setSpinnerIsPlaying}
      />
    </Box>
  );
}
