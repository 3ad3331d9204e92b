import { createRef, useEffect, useState } from 'react';
import { Animated, type SectionList } from 'react-native';
import { type ScrollAnimationValue, useScrollAnimationValue } from './scrollValues';

/** Lets the screen's headers collapse with the list. */
export function useScrollAnimationValueSetup(): ScrollAnimationValue {
  const [value] = useState(() => ({
    nativeEvent: { contentOffset: { y: new Animated.Value(0) } },
    list: createRef<SectionList>(),
  }));
  const [, publish] = useScrollAnimationValue();
  useEffect(() => {
    publish(value);
    // When the list is gone, the headers expand again.
    return () => value.nativeEvent.contentOffset.y.setValue(0);
  }, [publish, value]);
  return value;
}
