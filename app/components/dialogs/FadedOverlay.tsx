import { StyleSheet, View } from 'react-native';
import { colors } from '../colors';
import { Fade, type FadeProps } from '../motion/Fade';

interface FadedOverlayProps extends FadeProps {
  /** Whether it also fades in, instead of appearing at once. */
  animate?: boolean;
}

/** A white cover over its parent. It always fades out. */
export function FadedOverlay({ isVisible, animate = false, style, duration, ...props }: FadedOverlayProps) {
  const coverStyle = [StyleSheet.absoluteFill, styles.cover, style];
  if (isVisible && !animate) return <View {...props} style={coverStyle} />;
  return <Fade {...props} isVisible={isVisible} duration={duration} style={coverStyle} />;
}

const styles = StyleSheet.create({
  cover: { backgroundColor: colors.white, alignItems: 'center', justifyContent: 'center' },
});
