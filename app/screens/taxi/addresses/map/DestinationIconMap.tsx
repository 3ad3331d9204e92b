import { useEffect, useRef } from 'react';
import { Animated, Easing, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { theme } from '../../../../design-system/theme';

interface DestinationIconMapProps {
  width: number;
  height: number;
  /** Lifts the pin's head, so that the exact point is visible. */
  isDragging: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The pin's coordinates below refer to this canvas. */
const CANVAS = { width: 30, height: 43 };
const LIFT = 20;
/** Where the pin touches the map, as a fraction of the canvas. */
export const PIN_FOOT = { x: 12 / CANVAS.width, y: 37 / CANVAS.height };

const dark = { position: 'absolute', backgroundColor: theme.colors.darkGrey } as const;

/** The pin in the middle of the map. */
export function DestinationIconMap({ width, height, isDragging, style }: DestinationIconMapProps) {
  const lift = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const motion = Animated.timing(lift, {
      toValue: isDragging ? 1 : 0,
      easing: Easing.bounce,
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start();
    return () => motion.stop();
  }, [lift, isDragging]);
  const translateY = lift.interpolate({ inputRange: [0, 1], outputRange: [0, -LIFT] });
  const scale = [{ scaleX: width / CANVAS.width }, { scaleY: height / CANVAS.height }];
  return (
    <View style={[{ ...CANVAS, transform: scale, transformOrigin: 'top left' }, style]}>
      <View style={[dark, { left: 11, top: 20, width: 2, height: 18 }]} />
      <View style={[dark, { left: 9, top: 34, width: 6, height: 6, borderRadius: 3 }]} />
      <Animated.View style={[dark, { top: 20, width: 24, height: 24, borderRadius: 15, transform: [{ translateY }] }]}>
        <View
          style={{
            position: 'absolute',
            left: 5,
            top: 5,
            width: 14,
            height: 14,
            borderRadius: 7,
            backgroundColor: theme.colors.white,
          }}
        />
      </Animated.View>
    </View>
  );
}
