import { Path, Svg } from 'react-native-svg';
import { Box } from '../../design-system/Box';
import { LoopAnimation } from '../../design-system/base/LoopAnimation';

const STAR =
  'M15 2.500l3.900 8 8.800 1.200-6.400 6.100 1.600 8.700L15 22.300l-7.900 4.200 1.600-8.700-6.400-6.100 8.800-1.200z';
const STARS = [0, 1, 2, 3, 4];
/** Milliseconds between two stars. */
const STEP = 150;
const rise = {
  '0%': { opacity: 0, transform: [{ scale: 0.2 }] },
  '70%': { opacity: 1, transform: [{ scale: 1.2 }] },
  '100%': { opacity: 1, transform: [{ scale: 1 }] },
} as const;

/** Five stars that appear one after the other. */
export const RatingAnimation = () => (
  <Box flexDirection="row" width={150} aria-hidden>
    {STARS.map((star) => (
      <LoopAnimation
        key={star}
        keyframes={rise}
        duration={400}
        delay={star * STEP}
        isLooping={false}
        easing="ease-in-out"
      >
        <Svg width={30} height={30} viewBox="0 0 30 30">
          <Path d={STAR} fill="#FAE053" />
        </Svg>
      </LoopAnimation>
    ))}
  </Box>
);
