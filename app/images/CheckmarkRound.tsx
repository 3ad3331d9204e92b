import type { ComponentProps } from 'react';
import { Circle, Polygon, Svg } from 'react-native-svg';

/** A tick on a pale green disc. */
export const CheckmarkRound = (props: ComponentProps<typeof Svg>) => (
  <Svg width={22} height={22} viewBox="0 0 22 22" {...props}>
    <Circle cx={11} cy={11} r={11} fill="#CCEAE4" />
    <Polygon points="16.8,6.111 9,13.771 5.945,10.804 4.89,11.89 9.005,15.889 17.863,7.192" fill="#00866E" />
  </Svg>
);
