import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { type ScrollAnimationValue, useScrollAnimationValue } from './scrollValues';

/** Lets the screen's headers follow the list. */
export function useScrollAnimationValueSetup(): ScrollAnimationValue {
  const [value] = useState(() => ({ nativeEvent: { contentOffset: { y: new Animated.Value(0) } } }));
  const [, publish] = useScrollAnimationValue();
  useEffect(() => {
    publish(value);
    // A list that is gone no longer holds the headers up.
    return () => value.nativeEvent.contentOffset.y.setValue(0);
  }, [publish, value]);
  return value;
}
