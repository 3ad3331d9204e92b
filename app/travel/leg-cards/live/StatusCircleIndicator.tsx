import { type ColorValue, StyleSheet, View } from 'react-native';
import { AlignWithFirstLine } from '../../../design-system/base/AlignWithFirstLine';
import { LoopAnimation } from '../../../design-system/base/LoopAnimation';
import { useIsScreenInFront } from '../../../platform/useIsScreenInFront';

const SIZE = 12;
const BEAT = 1600;
const LARGEST = { transform: [{ scale: 0.6 }] };
const beat = { '0%': LARGEST, '50%': { transform: [{ scale: 0 }] }, '100%': LARGEST };

interface StatusCircleIndicatorProps {
  color: ColorValue;
  /** In a button the dot is centred; beside a text it aligns with the first line. */
  isInButton?: boolean;
}

/** A pulsing dot that marks what stands beside it as live. */
export function StatusCircleIndicator({ color, isInButton = false }: StatusCircleIndicatorProps) {
  const isSeen = useIsScreenInFront(); // a phone goes on drawing it below another screen
  const circle = [StyleSheet.absoluteFill, { borderRadius: SIZE / 2, backgroundColor: color }];
  const dot = (
    <View style={{ width: SIZE, height: SIZE, margin: isInButton ? 3 : 0 }} aria-hidden>
      <View style={[circle, { opacity: isInButton ? 0.3 : 0.5 }]} />
      <LoopAnimation keyframes={beat} duration={BEAT} easing="ease-in-out" isPlaying={isSeen} style={circle} />
    </View>
  );
  return isInButton ? dot : <AlignWithFirstLine>{dot}</AlignWithFirstLine>;
}
