import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { Box } from '../../design-system/Box';
import { operatingSystem } from '../../platform/operatingSystem';
import { useIsMotionReduced } from '../../platform/useIsMotionReduced';

const DURATION = 5000;
/** How often the last part repeats before the whole animation restarts. */
const REPETITIONS = 5;

const kinds = {
  fullscreen: { width: 250, loopStart: 2 / 7 },
  bottomsheet: { width: 200, loopStart: 7 / 18 },
} as const;

const TREES = [
  { x: 24, height: 46 },
  { x: 58, height: 62 },
  { x: 150, height: 56 },
  { x: 188, height: 70 },
  { x: 222, height: 44 },
];

/** An endless animation: a forest grows, then a train passes through it. */
export function ForestAnimation({ type }: { type: string }) {
  const { width, loopStart } = type === 'fullscreen' ? kinds.fullscreen : kinds.bottomsheet;
  const progress = useProgress(loopStart);
  const scale = width / 250;
  return (
    <Box width={width} height={130 * scale} overflow="hidden" borderRadius="lg" aria-hidden>
      <Svg width={width} height={130 * scale} viewBox="0 0 250 130" style={[{ position: 'absolute' }]}>
        <Rect width={250} height={130} fill="#00685E" />
        <Circle cx={196} cy={30} r={14} fill="#FAE053" />
        <Path d="M0 92c50-34 96-30 140-12s74 14 110-6v56H0z" fill="#00957A" />
        <Path d="M0 122h250" stroke="#00332E" strokeWidth={4} />
      </Svg>
      {TREES.map(({ x, height }, index) => (
        <Tree
          key={x}
          x={x * scale}
          height={height * scale}
          bottom={8 * scale}
          growth={progress.interpolate({
            inputRange: [0, (loopStart * (index + 1)) / TREES.length, 1],
            outputRange: [0, 1, 1],
          })}
        />
      ))}
      <Animated.View
        style={{
          position: 'absolute',
          bottom: 6 * scale,
          transform: [
            {
              translateX: progress.interpolate({ inputRange: [0, loopStart, 1], outputRange: [-width, -width, width] }),
            },
          ],
        }}
      >
        <Svg width={150 * scale} height={26 * scale} viewBox="0 0 150 26">
          <Path d="M0 4a4 4 0 014-4h118c14 0 22 8 27 18 1 3 0 5-3 5H0z" fill="#E5F4F1" />
          <Path d="M0 15h147l1 4H0z" fill="#FAE053" />
          {[10, 30, 50, 70, 90].map((x) => (
            <Rect key={x} x={x} y={4} width={14} height={8} rx={2} fill="#00332E" />
          ))}
          <Path d="M116 4h8c7 0 11 3 15 8h-23z" fill="#00332E" />
        </Svg>
      </Animated.View>
    </Box>
  );
}

interface TreeProps {
  x: number;
  height: number;
  bottom: number;
  growth: Animated.AnimatedInterpolation<number>;
}

const Tree = ({ x, height, bottom, growth }: TreeProps) => (
  <Animated.View
    style={{
      position: 'absolute',
      left: x - height / 4,
      bottom,
      transformOrigin: 'bottom',
      transform: [{ scale: growth }],
    }}
  >
    <Svg width={height / 2} height={height} viewBox="0 0 30 60">
      <Path d="M13 48h4v12h-4z" fill="#5B3A29" />
      <Path d="M15 0l9 20h-4l7 16h-5l6 14H2l6-14H3l7-16H6z" fill="#33AA95" />
    </Svg>
  </Animated.View>
);

/** Goes from 0 to 1, repeats the part after `loopStart` a few times, then restarts. */
function useProgress(loopStart: number): Animated.Value {
  const isStill = useIsMotionReduced();
  const progress = useRef(new Animated.Value(isStill ? 0.65 : 0)).current;
  useEffect(() => {
    if (isStill) return progress.setValue(0.65);
    const useNativeDriver = operatingSystem.name !== 'web';
    const jump = (toValue: number) => Animated.timing(progress, { toValue, duration: 0, useNativeDriver });
    const closingPart = [
      jump(loopStart),
      Animated.timing(progress, { toValue: 1, duration: DURATION * (1 - loopStart), useNativeDriver }),
    ];
    const all = Animated.loop(
      Animated.sequence([
        Animated.timing(progress, { toValue: 1, duration: DURATION, easing: Easing.linear, useNativeDriver }),
        ...Array.from({ length: REPETITIONS }, () => closingPart).flat(),
        jump(0),
      ]),
    );
    all.start();
    return () => all.stop();
  }, [isStill, loopStart, progress]);
  return progress;
}
