/*
 * Draws a vehicle as a round icon in the line's colour, with an animated circle behind it. One
 * animated value drives that circle, and it runs back and forth only while the screen is in front
 * and motion is not reduced. The border turns yellow when the position is uncertain, and the whole
 * drawing is mirrored for journeys from the east.
 */
import { useEffect, useRef } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { LineTagIcon } from '../../../design-system/LineTagIcon';
import { useTheme } from '../../../design-system/OrbelProvider';
import { type LineTagVariant, variantStyling } from '../../../design-system/variantStyling';
import { useIsMotionReduced } from '../../../platform/useIsMotionReduced';
import { useIsScreenInFront } from '../../../platform/useIsScreenInFront';

interface LastKnownTransportLocationAnimatedIconProps {
  variant: LineTagVariant;
  /** Colour of the line. */
  colour: string;
  uncertainTrainPosition: boolean;
  /** Vehicles going west face west. */
  isFromEast: boolean;
}

/**
 * Milliseconds for one move of the beat between 0 and 1, so a round there and back takes 4000.
 */
const HALF_A_BEAT = 2000;

/** A vehicle on the map with a pulsating halo. */
export function LastKnownTransportLocationAnimatedIcon({
  variant,
  colour,
  uncertainTrainPosition,
  isFromEast,
}: LastKnownTransportLocationAnimatedIconProps) {
  const { colors } = useTheme();
  // Kept in a ref, so that a new render goes on with the same value instead of starting over.
  const beat = useRef(new Animated.Value(0)).current;
  const isSeen = useIsScreenInFront(); // phones keep drawing a map that is below another screen
  const isStill = useIsMotionReduced() || !isSeen;
  // Runs again when isStill changes: the cleanup stops the old loop, also on unmount, and a new
  // one starts only if motion is wanted.
  useEffect(() => {
    if (isStill) return;
    const moveTo = (toValue: number) =>
      Animated.timing(beat, { toValue, duration: HALF_A_BEAT, useNativeDriver: Platform.OS !== 'web' });
    const loop = Animated.loop(Animated.sequence([moveTo(1), moveTo(0)]));
    loop.start();
    return () => loop.stop();
  }, [beat, isStill]);
  // Scale goes from 1 through 0 to -1. A negative scale mirrors a circle, which looks the same, so
  // at beat 0.25 and 0.75 the halo has half its size and at 0.5 none.
  const scale = beat.interpolate({ inputRange: [0, 1], outputRange: [1, -1] });
  return (
    // Android clips a marker to its view, so the content must not overflow.
    <View style={isFromEast && { transform: [{ scaleX: -1 }] }}>
      <Animated.View style={[styles.halo, { transform: [{ scale }] }]} />
      <View
        style={[
          styles.disc,
          { backgroundColor: colour, borderColor: uncertainTrainPosition ? colors.banana : colour },
          { shadowColor: colors.darkTeal },
        ]}
      >
        <LineTagIcon
          variant={variant}
          size="sm"
          padding={1}
          backgroundColor={variantStyling[variant].mainBackgroundColor}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  halo: {
    position: 'absolute',
    width: 30,
    height: 30,
    borderRadius: 15,
    opacity: 0.3,
    backgroundColor: 'white',
  },
  disc: {
    width: 30,
    height: 30,
    borderRadius: 24,
    borderWidth: 2,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    shadowOpacity: 0.5,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 1 },
  },
});
