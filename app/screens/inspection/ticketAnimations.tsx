import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '../../components/colors';
import { LoopAnimation } from '../../design-system/base/LoopAnimation';

interface TicketAnimation {
  ground: string;
  stripe: string;
  /** Milliseconds until a stripe has moved to the place of the next. */
  duration: number;
}

/** Full and reduced fares differ in colour and direction, so that inspectors can tell them apart from a distance. */
export const activeTicketAnimation: TicketAnimation = {
  ground: colors.lightGreen10,
  stripe: colors.lightGreen30,
  duration: 1200,
};
export const discountedTicketAnimation: TicketAnimation = { ground: '#FFF3C4', stripe: '#FBE08A', duration: -1200 };

const STRIPE = 48;
const COUNT = 40;
const HEIGHT = 64;
const stripes = Array.from({ length: COUNT }, (_, index) => {
  const left = index * STRIPE;
  return `M${left} ${HEIGHT}L${left + STRIPE / 2} 0H${left + STRIPE}L${left + STRIPE / 2} ${HEIGHT}Z`;
}).join('');

/** Moving stripes behind the ticket's text, which a screenshot can't imitate. */
export function TicketAnimationView({ animation: { ground, stripe, duration } }: { animation: TicketAnimation }) {
  const [start, end] = duration > 0 ? [-STRIPE, 0] : [0, -STRIPE];
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, { backgroundColor: ground, overflow: 'hidden' }]}>
      <LoopAnimation
        isEssential
        keyframes={{ '0%': { transform: [{ translateX: start }] }, '100%': { transform: [{ translateX: end }] } }}
        duration={Math.abs(duration)}
        style={StyleSheet.absoluteFill}
      >
        <Svg
          width={STRIPE * COUNT}
          height="100%"
          viewBox={`0 0 ${STRIPE * COUNT} ${HEIGHT}`}
          preserveAspectRatio="none"
        >
          <Path d={stripes} fill={stripe} />
        </Svg>
      </LoopAnimation>
    </View>
  );
}

interface AnimatedBackgroundProps {
  backgroundColor: string | undefined;
  /** Duration of a fade from opaque to transparent, in milliseconds. */
  speed: number | undefined;
}

/** A colour that fades in and out behind the picture of a valid ticket. */
export const AnimatedBackground = ({ backgroundColor, speed }: AnimatedBackgroundProps) => (
  <LoopAnimation
    isEssential
    keyframes={{ '0%': { opacity: 1 }, '50%': { opacity: 0 }, '100%': { opacity: 1 } }}
    duration={2 * (speed || 1000)}
    style={[StyleSheet.absoluteFill, { backgroundColor }]}
  />
);
