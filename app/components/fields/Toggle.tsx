import { useEffect, useRef } from 'react';
import { Animated, Platform } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { theme } from '../../design-system/theme';
import { colors } from '../colors';

// ToggleTwoTabs.tsx has another `ToggleColorTheme` with different members.
export const ToggleColorTheme = { Dark: 'dark', Light: 'light' } as const;
export type ToggleColorTheme = (typeof ToggleColorTheme)[keyof typeof ToggleColorTheme];

interface ToggleColors {
  backgroundColorSwitchRight: string;
  backgroundColorSwitchLeft: string;
  borderColorSwitchRight: string;
  borderColorSwitchLeft: string;
  slideColor: string;
}

interface ToggleProps {
  /** "right" means on. The owner changes it at each press. */
  side: 'left' | 'right';
  onValueChange: () => void;
  colorTheme?: ToggleColorTheme;
  customColorTheme?: Omit<ToggleColors, 'slideColor'>;
  isDisabled?: boolean;
  /** Default: the hint. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

const COLORS: Record<ToggleColorTheme | 'disabled', ToggleColors> = {
  dark: {
    backgroundColorSwitchRight: colors.darkGreenContrast,
    backgroundColorSwitchLeft: colors.blueGrey60,
    borderColorSwitchRight: colors.darkGreenContrast,
    borderColorSwitchLeft: colors.blueGrey60,
    slideColor: colors.white,
  },
  light: {
    backgroundColorSwitchRight: colors.white,
    backgroundColorSwitchLeft: colors.blueGrey10,
    borderColorSwitchRight: colors.darkGrey,
    borderColorSwitchLeft: colors.darkGrey,
    slideColor: colors.darkGreenContrast,
  },
  disabled: {
    backgroundColorSwitchRight: theme.colors.silver,
    backgroundColorSwitchLeft: theme.colors.silver,
    borderColorSwitchRight: theme.colors.silver,
    borderColorSwitchLeft: theme.colors.silver,
    slideColor: colors.white,
  },
};

const WIDTH = 58;
const KNOB = 20;
const MARGIN = 2;
const WAY = 32;

export function Toggle({
  side,
  onValueChange,
  colorTheme = ToggleColorTheme.Dark,
  customColorTheme,
  isDisabled = false,
  accessibilityLabel,
  accessibilityHint,
}: ToggleProps) {
  const isOn = side === 'right';
  const position = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(position, {
      toValue: isOn ? WAY : 0,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [isOn, position]);

  const set = getColorsFromTheme(colorTheme, customColorTheme, isDisabled);
  return (
    <PressArea
      onPress={onValueChange}
      isDisabled={isDisabled}
      hitSlop={9}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn, disabled: isDisabled }}
      accessibilityLabel={accessibilityLabel ?? accessibilityHint}
      accessibilityHint={accessibilityLabel ? accessibilityHint : undefined}
      style={{
        width: WIDTH,
        height: KNOB + 2 * (MARGIN + 1),
        flexDirection: 'row',
        alignItems: 'center',
        borderWidth: 1,
        borderRadius: WIDTH / 2,
        backgroundColor: isOn ? set.backgroundColorSwitchRight : set.backgroundColorSwitchLeft,
        borderColor: isOn ? set.borderColorSwitchRight : set.borderColorSwitchLeft,
      }}
    >
      <Animated.View
        style={{
          width: KNOB,
          height: KNOB,
          marginLeft: MARGIN,
          borderRadius: KNOB / 2,
          backgroundColor: set.slideColor,
          transform: [{ translateX: position }],
        }}
      />
    </PressArea>
  );
}

function getColorsFromTheme(
  colorTheme: ToggleColorTheme,
  customColorTheme: ToggleProps['customColorTheme'],
  isDisabled: boolean,
): ToggleColors {
  if (isDisabled) return COLORS.disabled;
  return customColorTheme ? { ...customColorTheme, slideColor: colors.white } : COLORS[colorTheme];
}
