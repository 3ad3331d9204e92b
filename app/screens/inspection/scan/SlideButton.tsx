import { useState } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import { ArrowRightOutline30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { inspectionTexts } from '../inspectionTexts';

const BUTTON_WIDTH = 0.75 * Dimensions.get('window').width;
const HEIGHT = 0.23 * BUTTON_WIDTH;
/** Of the knob. */
const SWIPEABLE_DIMENSIONS = HEIGHT - 8;
/** How far the knob can go. */
const H_SWIPE_RANGE = BUTTON_WIDTH - 8 - SWIPEABLE_DIMENSIONS;
const THRESHOLD = BUTTON_WIDTH / 2 - SWIPEABLE_DIMENSIONS / 2;

const toShare = (offset: number) => {
  'worklet';
  return Math.min(Math.max(offset / H_SWIPE_RANGE, 0), 1);
};

/** Marks a ticket when its knob is slid past the middle; who can't slide presses it, as screen readers do. */
export function SlideButton({ onScanTicket }: { onScanTicket: () => void }) {
  const offset = useSharedValue(0);
  const [isDone, setIsDone] = useState(false);
  const complete = () => {
    if (isDone) return;
    setIsDone(true);
    offset.value = withTiming(H_SWIPE_RANGE);
    onScanTicket();
  };
  const drag = Gesture.Pan()
    .enabled(!isDone)
    .onUpdate(({ translationX }) => {
      if (translationX >= 0 && translationX <= H_SWIPE_RANGE) offset.value = translationX;
    })
    .onEnd(() => {
      if (offset.value < THRESHOLD) offset.value = withTiming(0);
      else scheduleOnRN(complete);
    });

  const wave = useAnimatedStyle(() => ({
    width: SWIPEABLE_DIMENSIONS + offset.value,
    opacity: toShare(offset.value),
  }));
  const done = useAnimatedStyle(() => ({ opacity: toShare(offset.value) }));
  const invitation = useAnimatedStyle(() => ({
    opacity: 1 - toShare(offset.value),
    transform: [{ translateX: -interpolate(toShare(offset.value), [0, 1], [0, SWIPEABLE_DIMENSIONS]) }],
  }));
  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));

  return (
    <Box style={styles.track}>
      <Animated.View style={[styles.wave, wave]} />
      <Animated.View style={[styles.text, { left: 15 }, done]}>
        <Text variant="md">{inspectionTexts('scanned')}</Text>
      </Animated.View>
      <Animated.View style={[styles.text, { right: 15 }, invitation]}>
        <Text variant="md">{inspectionTexts('slide_to_scan')}</Text>
      </Animated.View>
      <GestureDetector gesture={drag}>
        <Animated.View
          accessible
          accessibilityRole="button"
          accessibilityLabel={inspectionTexts('slide_to_scan')}
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={complete}
          style={[styles.knob, knob]}
        >
          <ArrowRightOutline30Icon color="white" />
        </Animated.View>
      </GestureDetector>
    </Box>
  );
}

const styles = StyleSheet.create({
  track: {
    width: BUTTON_WIDTH,
    height: HEIGHT,
    padding: 3, // with the border 4
    borderWidth: 1,
    borderColor: '#2B2B2C',
    borderRadius: HEIGHT / 2,
    justifyContent: 'center',
  },
  wave: {
    position: 'absolute',
    left: 3,
    height: SWIPEABLE_DIMENSIONS,
    borderRadius: SWIPEABLE_DIMENSIONS / 2,
    backgroundColor: colors.lightGreen10,
  },
  text: { position: 'absolute' },
  knob: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SWIPEABLE_DIMENSIONS,
    height: SWIPEABLE_DIMENSIONS,
    borderRadius: SWIPEABLE_DIMENSIONS / 2,
    backgroundColor: colors.darkGreenContrast,
  },
});
