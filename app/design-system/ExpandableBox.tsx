import { type ReactNode, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';
import { Box } from './Box';

interface ExpandableItemProps {
  isExpanded: boolean;
  children?: ReactNode;
}

const DURATION = 300;
const CURVE = Easing.bezier(0, 0.1, 0.3, 1);

/**
 * Shows and hides its content. An animated spacer makes the room; the content lies above it and is only mounted while
 * open.
 */
export function ExpandableItem({ isExpanded, children }: ExpandableItemProps) {
  const [height] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));
  const isFirstLayout = useRef(true);

  const followContent = ({ nativeEvent }: LayoutChangeEvent) => {
    const contentHeight = nativeEvent.layout.height;
    if (isFirstLayout.current) {
      isFirstLayout.current = false;
      height.setValue(contentHeight);
      opacity.setValue(isExpanded ? 1 : 0);
      return;
    }
    const timing = { duration: DURATION, easing: CURVE, useNativeDriver: false };
    Animated.parallel([
      Animated.timing(height, { ...timing, toValue: contentHeight }),
      Animated.timing(opacity, { ...timing, toValue: isExpanded ? 1 : 0, delay: 100 }),
    ]).start();
  };

  return (
    <Box>
      <Animated.View style={{ height }} />
      <Animated.View style={{ position: 'absolute', top: 0, width: '100%', opacity }} onLayout={followContent}>
        {isExpanded ? children : null}
      </Animated.View>
    </Box>
  );
}

/** An expandable container without a header. The owner opens and closes it. */
export const ExpandableBox = ({ isExpanded, children }: ExpandableItemProps) => (
  <ExpandableItem isExpanded={isExpanded}>
    <Box>{children}</Box>
  </ExpandableItem>
);
