import { useEffect, useState } from 'react';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { ColorSpinner } from '../../../design-system/Spinners';

/** Pull distance for a refresh, in dp. The spinner stays there while loading. */
export const SPINNER_LOADING_POSITION = 150;

const RETURN_DURATION = 500;

interface SpinnerProps {
  spinnerPosition: SharedValue<number>;
  isRefreshing: boolean;
  spinnerIsPlaying: boolean;
  setSpinnerIsPlaying: (isPlaying: boolean) => void;
}

/** Follows the pull gesture and stays visible while loading. */
export function Spinner({ spinnerPosition, isRefreshing, spinnerIsPlaying, setSpinnerIsPlaying }: SpinnerProps) {
  const { colors, borderRadii } = useTheme();
  const [isTurning, setIsTurning] = useState(false);
  useEffect(() => {
    if (isRefreshing) return;
    spinnerPosition.value = withTiming(0, { duration: RETURN_DURATION });
    setSpinnerIsPlaying(false);
  }, [isRefreshing, spinnerPosition, setSpinnerIsPlaying]);
  useEffect(() => {
    if (spinnerIsPlaying) return setIsTurning(true);
    // Keeps turning until it is out of sight.
    const timer = setTimeout(() => setIsTurning(false), RETURN_DURATION);
    return () => clearTimeout(timer);
  }, [spinnerIsPlaying]);
  const motion = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolate(spinnerPosition.value, [0, 200], [-40, 30], {
          extrapolateLeft: Extrapolation.CLAMP,
          extrapolateRight: Extrapolation.EXTEND,
        }),
      },
      { scale: interpolate(spinnerPosition.value, [0, 150], [0, 1], Extrapolation.CLAMP) },
    ],
  }));
  return (
    <Box position="absolute" top={0} left={0} right={0} alignItems="center" pointerEvents="none">
      <Animated.View
        style={[
          {
            backgroundColor: colors.white,
            borderWidth: 1,
            borderColor: colors.silver,
            borderRadius: borderRadii['2xl'],
          },
          motion,
        ]}
      >
        <Box padding={1}>
          <ColorSpinner width={48} isPlaying={isTurning} speed={1.8} />
        </Box>
      </Animated.View>
    </Box>
  );
}
