import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Animated, type LayoutRectangle, View } from 'react-native';
import { isAndroid } from '../../core/device/device';
import { PressArea } from '../../design-system/base/PressArea';
import { LARGEST_IN_BAR } from '../../design-system/base/useTextGrowth';
import { Text } from '../../design-system/Text';
import { colors } from '../colors';
import { SIZES } from '../SIZES';

export interface SegmentOption<Value extends string | number> {
  value: Value;
  text: string;
  icon?: (isSelected: boolean) => ReactElement;
  /** The icon's width. If given, the line also runs below the icon. */
  iconSize?: number;
}

interface SegmentSelectProps<Value extends string | number> {
  value: Value;
  values: readonly SegmentOption<Value>[];
  /** Called at every press, even on the selected option. */
  onChange: (value: Value) => void;
}

interface Place {
  left: number;
  width: number;
}

/** A row of options. An animated line marks the selected one. */
export function SegmentSelect<Value extends string | number>({ value, values, onChange }: SegmentSelectProps<Value>) {
  const [places, setPlaces] = useState<ReadonlyMap<Value, Place>>(new Map());
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        marginTop: SIZES.SM,
        marginBottom: SIZES.XS,
        paddingBottom: SIZES.XS,
      }}
    >
      {values.map((option) => (
        <SegmentButton
          key={option.value}
          option={option}
          isSelected={option.value === value}
          onPress={() => onChange(option.value)}
          onPlace={(place) => setPlaces((known) => new Map(known).set(option.value, place))}
        />
      ))}
      <Border place={places.get(value)} />
    </View>
  );
}

interface SegmentButtonProps {
  option: SegmentOption<string | number>;
  isSelected: boolean;
  onPress: () => void;
  /** Called with the position of the text, including its icon if that has a size. */
  onPlace: (place: Place) => void;
}

function SegmentButton({ option, isSelected, onPress, onPlace }: SegmentButtonProps) {
  const layouts = useRef<{ share?: LayoutRectangle; button?: LayoutRectangle; text?: LayoutRectangle }>({});
  const follow = (part: 'share' | 'button' | 'text', layout: LayoutRectangle) => {
    layouts.current[part] = layout;
    const { share, button, text } = layouts.current;
    if (!share || !button || !text) return;
    const iconRoom = option.iconSize ? option.iconSize + SIZES.XS : 0;
    const buttonLeft = share.x + (share.width - button.width) / 2;
    onPlace({ left: buttonLeft + text.x - iconRoom, width: text.width + iconRoom });
  };
  return (
    // Browsers report changes of size but not of position. This view changes its size when the phone is turned.
    <View
      style={{ flexGrow: 1, flexShrink: 1, alignItems: 'center' }}
      onLayout={({ nativeEvent }) => follow('share', nativeEvent.layout)}
    >
      <PressArea
        feedback={isAndroid() ? 'ripple' : 'dim'}
        hitSlop={10}
        accessibilityRole="button"
        accessibilityState={{ selected: isSelected }}
        onPress={onPress}
        onLayout={({ nativeEvent }) => follow('button', nativeEvent.layout)}
        style={{ flexDirection: 'row', alignItems: 'center' }}
      >
        {option.icon?.(isSelected)}
        <Text
          variant="md"
          textAlign="center"
          maxFontSizeMultiplier={LARGEST_IN_BAR}
          flexShrink={1}
          marginLeft={option.icon ? 1 : 0}
          style={isSelected && { color: colors.actionGreen, fontWeight: '600' }}
          onLayout={({ nativeEvent }) => follow('text', nativeEvent.layout)}
        >
          {option.text}
        </Text>
      </PressArea>
    </View>
  );
}

function Border({ place }: { place: Place | undefined }) {
  const left = useRef(new Animated.Value(0)).current;
  const width = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // No line if the value isn't among the options.
    if (!place) return width.setValue(0);
    const springTo = (value: Animated.Value, toValue: number) =>
      Animated.spring(value, { toValue, bounciness: 5, useNativeDriver: false });
    Animated.parallel([springTo(left, place.left), springTo(width, place.width)]).start();
  }, [place, left, width]);
  return (
    <Animated.View
      style={{
        position: 'absolute',
        bottom: 0,
        left,
        width,
        borderBottomWidth: 2,
        borderBottomColor: colors.actionGreen,
      }}
    />
  );
}
