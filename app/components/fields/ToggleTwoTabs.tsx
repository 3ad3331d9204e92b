import { useEffect, useRef } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { LARGEST_IN_BAR, useTextGrowth } from '../../design-system/base/useTextGrowth';
import { Text } from '../../design-system/Text';
import { colors } from '../colors';
import { SIZES } from '../SIZES';
import { twoTabToggleTexts } from './fieldTexts';

// Toggle.tsx has another `ToggleColorTheme` with different values.
export const ToggleColorTheme = { Light: 'light-tabs', Dark: 'dark-tabs' } as const;
export type ToggleColorTheme = (typeof ToggleColorTheme)[keyof typeof ToggleColorTheme];

const COLORS = {
  [ToggleColorTheme.Light]: {
    track: colors.lightGreen20,
    thumb: colors.white,
    active: colors.darkGreenContrast,
    other: colors.darkGreenContrast,
  },
  [ToggleColorTheme.Dark]: {
    track: colors.blueGrey10,
    thumb: colors.darkGreenContrast,
    active: colors.white,
    other: colors.darkGrey,
  },
};

interface ToggleTwoTabsProps {
  /** The active tab. The owner changes it at each press. */
  side: 'left' | 'right';
  colorTheme: ToggleColorTheme;
  onValueChange: () => void;
  leftText: string;
  rightText: string;
  switchSizes: { leftWidth: number; rightWidth: number };
}

const HEIGHT = 36;
const MARGIN = 3;

/** A switch between two choices, with a label on each side. */
export function ToggleTwoTabs({
  side,
  colorTheme,
  onValueChange,
  leftText,
  rightText,
  switchSizes,
}: ToggleTwoTabsProps) {
  const { width } = useWindowDimensions();
  const widest = (width - 2 * SIZES.MD) / (switchSizes.leftWidth + switchSizes.rightWidth + 2 * MARGIN);
  const growth = Math.min(useTextGrowth(), LARGEST_IN_BAR, widest);
  const isRight = side === 'right';
  const position = useRef(new Animated.Value(isRight ? 1 : 0)).current;
  useEffect(() => {
    const slide = Animated.spring(position, { toValue: isRight ? 1 : 0, bounciness: 4, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [isRight, position]);

  const set = COLORS[colorTheme];
  const leftWidth = switchSizes.leftWidth * growth;
  const rightWidth = switchSizes.rightWidth * growth;
  const between = (outputRange: [number, number]) => position.interpolate({ inputRange: [0, 1], outputRange });
  const names = `${leftText} ${twoTabToggleTexts('or')} ${rightText}`;
  return (
    <PressArea
      hitSlop={6}
      accessibilityRole="button"
      accessibilityLabel={`${names}, ${isRight ? rightText : leftText} ${twoTabToggleTexts('selected')}`}
      onPress={onValueChange}
      radius="2xl"
      style={{
        flexDirection: 'row',
        alignSelf: 'flex-start',
        height: HEIGHT * growth,
        padding: MARGIN,
        backgroundColor: set.track,
      }}
    >
      <Animated.View
        style={{
          position: 'absolute',
          top: MARGIN,
          bottom: MARGIN,
          left: between([MARGIN, MARGIN + leftWidth]),
          width: between([leftWidth, rightWidth]),
          borderRadius: HEIGHT * growth,
          backgroundColor: set.thumb,
        }}
      />
      <Tab
        text={leftText}
        width={leftWidth}
        growth={growth}
        color={isRight ? set.other : set.active}
        isActive={!isRight}
      />
      <Tab
        text={rightText}
        width={rightWidth}
        growth={growth}
        color={isRight ? set.active : set.other}
        isActive={isRight}
      />
    </PressArea>
  );
}

interface TabProps {
  text: string;
  width: number;
  growth: number;
  color: string;
  isActive: boolean;
}

const Tab = ({ text, width, growth, color, isActive }: TabProps) => (
  <View style={{ width, justifyContent: 'center' }}>
    <Text
      variant="sm"
      textAlign="center"
      numberOfLines={1}
      maxFontSizeMultiplier={growth}
      style={{ color, fontWeight: isActive ? 'bold' : 'normal' }}
    >
      {text}
    </Text>
  </View>
);
