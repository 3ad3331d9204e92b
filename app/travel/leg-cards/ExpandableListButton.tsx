import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { SIZES } from '../../components/SIZES';
import { giveLightImpact } from '../../platform/haptics';
import { TravelPlannerButton } from './TravelPlannerButton';

interface ExpandableListButtonProps<Item> {
  items: Item[];
  /** Animates from 0 (hidden) to 1 (shown). Items must use it, or they stay visible in a closed list. */
  renderItem: (item: Item, value: Animated.Value) => ReactNode;
  /** 0 until the card has been laid out, which folded items wait for. */
  maxWidth: number;
  accessibilityLabel: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The content of the button. */
  children?: ReactNode;
}

/** A button that unfolds a list, item by item. */
export function ExpandableListButton<Item>({
  items,
  renderItem,
  maxWidth,
  accessibilityLabel,
  onPress,
  style,
  children,
}: ExpandableListButtonProps<Item>) {
  const [isExpanded, setIsExpanded] = useState(false);
  const { rotation, height, values, measureList } = useUnfolding(isExpanded, items.length);
  const toggle = () => {
    setIsExpanded(!isExpanded);
    giveLightImpact();
    onPress?.();
  };
  return (
    <View style={[{ alignItems: 'flex-start' }, style]}>
      <TravelPlannerButton
        accessibilityLabel={accessibilityLabel}
        animationValue={rotation}
        isExpanded={isExpanded}
        onPress={toggle}
      >
        {children}
      </TravelPlannerButton>
      <Animated.View style={{ width: maxWidth, height, pointerEvents: isExpanded ? 'auto' : 'none' }}>
        <View
          aria-hidden={!isExpanded}
          onLayout={measureList}
          style={{ position: 'absolute', top: 0, left: 0, width: maxWidth, paddingBottom: SIZES.MD }}
        >
          {(isExpanded || maxWidth > 0) && values.map((value, index) => renderItem(items[index] as Item, value))}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * Opens the space first, then shows the items; closing runs in reverse. The space follows the height of the list, which
 * changes when the phone is turned.
 */
function useUnfolding(isExpanded: boolean, itemCount: number) {
  const [rotation] = useState(() => new Animated.Value(0));
  const [openShare] = useState(() => new Animated.Value(0));
  const [listHeight] = useState(() => new Animated.Value(0));
  const [height] = useState(() => Animated.multiply(openShare, listHeight));
  const values = useMemo(() => Array.from({ length: itemCount }, () => new Animated.Value(0)), [itemCount]);
  const hasUnfolded = useRef(false);

  useEffect(() => {
    if (!isExpanded && !hasUnfolded.current) return;
    hasUnfolded.current = true;
    const toValue = isExpanded ? 1 : 0;
    const turn = Animated.spring(rotation, { toValue, useNativeDriver: false });
    const grow = Animated.spring(openShare, { toValue, tension: 300, friction: 26, useNativeDriver: false });
    const inOrder = isExpanded ? values : values.toReversed();
    const show = Animated.stagger(
      2,
      inOrder.map((value) => Animated.spring(value, { toValue, useNativeDriver: Platform.OS !== 'web' })),
    );
    const unfolding = isExpanded ? Animated.stagger(50, [turn, grow, show]) : Animated.stagger(500, [show, grow, turn]);
    unfolding.start();
    return () => unfolding.stop();
  }, [isExpanded, values, rotation, openShare]);

  const measureList = ({ nativeEvent }: LayoutChangeEvent) => listHeight.setValue(nativeEvent.layout.height);
  return { rotation, height, values, measureList };
}
