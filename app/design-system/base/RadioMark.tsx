import { useEffect, useRef } from 'react';
import { Animated, Platform, View } from 'react-native';
import { useTheme } from '../OrbelProvider';

interface RadioMarkProps {
  isChecked: boolean;
  /** Colour value of the ring and the dot. */
  color: string;
  backgroundColor?: string;
  /** Diameter in dp. */
  size?: number;
}

/** The ring of a radio button, with a dot that fades in and out. */
export function RadioMark({ isChecked, color, backgroundColor, size = 24 }: RadioMarkProps) {
  const { colors, strokes } = useTheme();
  const dot = useRef(new Animated.Value(isChecked ? 1 : 0)).current;
  useEffect(() => {
    const fade = Animated.timing(dot, {
      toValue: isChecked ? 1 : 0,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [dot, isChecked]);

  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: strokes.md,
        borderColor: color,
        backgroundColor: backgroundColor ?? colors.white,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Animated.View
        style={{
          width: size / 2,
          height: size / 2,
          borderRadius: size / 4,
          backgroundColor: color,
          opacity: dot,
          transform: [{ scale: dot.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] }) }],
        }}
      />
    </View>
  );
}
