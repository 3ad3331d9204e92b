import { useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';
import { colors } from '../../../components/colors';
import { SHORTER_SIDE } from '../../../core/device/device';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';
import { Box } from '../../../design-system/Box';
import { ArrowRightOutline30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { inspectionTexts } from '../inspectionTexts';

const BUTTON_WIDTH = 0.75 * SHORTER_SIDE;
const HEIGHT = 0.23 * BUTTON_WIDTH;
/** Diameter of the knob. */
const SWIPEABLE_DIMENSIONS = HEIGHT - 8;
/** How far the knob can slide. */
const H_SWIPE_RANGE = BUTTON_WIDTH - 8 - SWIPEABLE_DIMENSIONS;
const THRESHOLD = BUTTON_WIDTH / 2 - SWIPEABLE_DIMENSIONS / 2;
const SHARES = [0, H_SWIPE_RANGE];

/** Marks a ticket as scanned when the knob slides past the middle. Screen readers can press it instead. */
export function SlideButton({ onScanTicket }: { onScanTicket: () => void }) {
  const { offset, complete, handlers } = useSlide(onScanTicket);
  const share = (from: number, to: number) =>
    offset.interpolate({ inputRange: SHARES, outputRange: [from, to], extrapolate: 'clamp' });
  return (
    <Box style={styles.track}>
      <Animated.View
        style={[styles.wave, { width: Animated.add(offset, SWIPEABLE_DIMENSIONS), opacity: share(0, 1) }]}
      />
      <Animated.View style={[styles.text, { left: 15, opacity: share(0, 1) }]}>
        <Text variant="md">{inspectionTexts('scanned')}</Text>
      </Animated.View>
      <Animated.View
        style={[
          styles.text,
          { right: 15, opacity: share(1, 0), transform: [{ translateX: share(0, -SWIPEABLE_DIMENSIONS) }] },
        ]}
      >
        <Text variant="md">{inspectionTexts('slide_to_scan')}</Text>
      </Animated.View>
      <Animated.View
        {...handlers}
        accessible
        accessibilityRole="button"
        accessibilityLabel={inspectionTexts('slide_to_scan')}
        // Android triggers the action "activate", iOS the accessibility tap.
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={complete}
        onAccessibilityTap={complete}
        style={[styles.knob, { transform: [{ translateX: offset }] }]}
      >
        <ArrowRightOutline30Icon color="white" />
      </Animated.View>
    </Box>
  );
}

function useSlide(onScanTicket: () => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const isDone = useRef(false);
  const slideTo = (toValue: number) =>
    Animated.timing(offset, { toValue, duration: 300, useNativeDriver: false }).start();
  const complete = () => {
    if (isDone.current) return;
    isDone.current = true;
    slideTo(H_SWIPE_RANGE);
    onScanTicket();
  };
  const latest = useLatestValue(complete);
  // Created only once, because a new responder would lose the gesture in progress.
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => !isDone.current,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_event, { dx }) => offset.setValue(Math.min(Math.max(dx, 0), H_SWIPE_RANGE)),
      onPanResponderRelease: (_event, { dx }) => (dx < THRESHOLD ? slideTo(0) : latest.current()),
      onPanResponderTerminate: () => slideTo(0),
    }),
  );
  return { offset, complete, handlers: panHandlers };
}

const styles = StyleSheet.create({
  track: {
    width: BUTTON_WIDTH,
    height: HEIGHT,
    padding: 3, // 4 in total with the border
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
