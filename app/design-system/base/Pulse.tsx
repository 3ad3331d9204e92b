import type { StyleProp, ViewStyle } from 'react-native';
import { LoopAnimation } from './LoopAnimation';

const swelling = { '0%': { opacity: 0.5 }, '50%': { opacity: 1 }, '100%': { opacity: 0.5 } };

/** A placeholder with a pulsating animation. */
export const Pulse = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <LoopAnimation keyframes={swelling} duration={2000} easing="ease-in-out" style={style} />
);
