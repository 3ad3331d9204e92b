import { Animated, View } from 'react-native';
import { LoopAnimation } from './LoopAnimation';

const STOPS = [0, 1, 2];

/** Three stops that light up one after the other; as high as the line or button it stands in allows. */
export const StopsLoader = ({ color }: { color: string }) => (
  <LoopAnimation duration={1200}>
    {(progress) => (
      <View style={{ height: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }}>
        {STOPS.map((stop) => {
          const start = 0.15 + stop * 0.2;
          const glow = progress.interpolate({
            inputRange: [0, start, start + 0.15, start + 0.4, 1],
            outputRange: [0, 0, 1, 0, 0],
          });
          const opacity = glow.interpolate({ inputRange: [0, 1], outputRange: [0.35, 1] });
          const scale = glow.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1.15] });
          const dot = { width: 8, height: 8, borderRadius: 4, marginHorizontal: 3, backgroundColor: color };
          return <Animated.View key={stop} style={[dot, { opacity, transform: [{ scale }] }]} />;
        })}
      </View>
    )}
  </LoopAnimation>
);
