import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { SIZES } from '../../components/SIZES';

type MeasuringCallback = (event: LayoutChangeEvent) => void;

interface ExpandableBoxAnimationProps {
  isExpanded: boolean;
  /** Whether it opens over the compressed content instead of below it. */
  expandInline: boolean;
  expandStyles: StyleProp<ViewStyle>;
  /** The style of the expanded content. */
  style?: StyleProp<ViewStyle>;
  compressedContent: (measure: MeasuringCallback, opacity: Animated.Value) => ReactNode;
  expandedContent: (boxOpacity: Animated.Value, contentOpacity: Animated.Value) => ReactNode;
}

const DURATION = 175;
const PAUSE = 50;
const NO_FRAME = { x: 0, y: 0, width: 0, height: 0 };

const move = (value: Animated.Value, toValue: number, duration = DURATION) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: false });

const createValues = () => ({
  rowOffset: new Animated.Value(0),
  spacerHeight: new Animated.Value(0),
  compressedOpacity: new Animated.Value(1),
  top: new Animated.Value(0),
  left: new Animated.Value(0),
  width: new Animated.Value(0),
  height: new Animated.Value(0),
  boxOpacity: new Animated.Value(0),
  contentOpacity: new Animated.Value(0),
});

/** Animates a small element into a large one. The large one floats, so a spacer reserves its height. */
export function ExpandableBoxAnimation({
  isExpanded,
  expandInline,
  expandStyles,
  style,
  compressedContent,
  expandedContent,
}: ExpandableBoxAnimationProps) {
  const [values] = useState(createValues);
  const hasExpanded = useRef(false);
  const frames = useRef({ row: NO_FRAME, compressed: NO_FRAME, expanded: NO_FRAME });
  const measure =
    (part: keyof typeof frames.current): MeasuringCallback =>
    ({ nativeEvent }) => {
      frames.current[part] = nativeEvent.layout;
      if (part === 'row' && isExpanded) values.rowOffset.setValue(nativeEvent.layout.y);
    };

  useEffect(() => {
    if (!isExpanded && !hasExpanded.current) return;
    hasExpanded.current = true;
    const { row, compressed, expanded } = frames.current;
    const above = expandInline ? 0 : row.height + SIZES.SM;
    const small = { top: compressed.y, left: row.x, width: compressed.width, height: compressed.height };
    const large = { top: above, left: 0, width: expanded.width, height: expanded.height };
    const target = isExpanded ? large : small;
    if (isExpanded) {
      values.rowOffset.setValue(row.y);
      for (const side of ['top', 'left', 'width', 'height'] as const) values[side].setValue(small[side]);
    }
    const steps = [
      move(values.boxOpacity, isExpanded ? 1 : 0),
      move(values.compressedOpacity, isExpanded ? 0 : 1, 1),
      Animated.parallel([
        move(values.spacerHeight, isExpanded ? above + expanded.height : 0),
        ...(['top', 'left', 'width', 'height'] as const).map((side) => move(values[side], target[side])),
      ]),
      Animated.delay(PAUSE),
      move(values.contentOpacity, isExpanded ? 1 : 0),
    ];
    const sequence = Animated.sequence(isExpanded ? steps : steps.reverse());
    sequence.start();
    return () => sequence.stop();
  }, [isExpanded, expandInline, values]);

  const { rowOffset, spacerHeight, compressedOpacity, boxOpacity, contentOpacity, top, left, width, height } = values;
  return (
    <View>
      <View
        onLayout={measure('row')}
        style={{ flexDirection: 'row', alignItems: 'flex-start', pointerEvents: isExpanded ? 'none' : 'auto' }}
      >
        {compressedContent(measure('compressed'), compressedOpacity)}
        <Animated.View style={{ width: 1, height: spacerHeight }} />
      </View>
      <Animated.View
        aria-hidden={!isExpanded}
        style={[
          { position: 'absolute', overflow: 'hidden', zIndex: 10, borderRadius: 8 },
          expandStyles,
          { top: Animated.add(top, rowOffset), left, width, height, opacity: boxOpacity },
          { pointerEvents: isExpanded ? 'auto' : 'none' },
        ]}
      >
        <View onLayout={measure('expanded')} style={[{ position: 'absolute', top: 0, left: 0 }, style]}>
          {expandedContent(boxOpacity, contentOpacity)}
        </View>
      </Animated.View>
    </View>
  );
}
