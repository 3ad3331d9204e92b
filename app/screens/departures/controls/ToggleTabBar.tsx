import type { ReactElement } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';
import { isAndroid } from '../../../core/device/device';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { LARGEST_IN_BAR, useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { Text } from '../../../design-system/Text';

export interface ToggleTab<Value extends string> {
  value: Value;
  text: string;
  icon?: ((isSelected: boolean) => ReactElement) | undefined;
}

interface ToggleTabBarProps<Value extends string> {
  value: Value;
  values: readonly ToggleTab<Value>[];
  /** Called on every press, even if the tab is already selected. */
  onChange: (value: Value) => void;
}

const RADIUS = 30;
/** A rounded bar with one tab for each choice. */
export function ToggleTabBar<Value extends string>({ value, values, onChange }: ToggleTabBarProps<Value>) {
  // With more tabs, each is as wide as its text, and they may wrap to a second row.
  const areEqual = values.length <= (useHasLargeText() ? 2 : 3);
  return (
    <Box
      flexDirection="row"
      flexWrap={areEqual ? 'nowrap' : 'wrap'}
      alignItems="center"
      marginHorizontal={1}
      style={{ padding: 4, borderRadius: RADIUS, backgroundColor: colors.lightGreen10 }}
    >
      {values.map((tab) => {
        const isSelected = tab.value === value;
        return (
          <ToggleTabBarButton
            key={tab.value}
            text={tab.text}
            icon={tab.icon?.(isSelected)}
            isSelected={isSelected}
            onPress={() => onChange(tab.value)}
            textStyle={{ color: isSelected ? colors.white : colors.darkGreenContrast }}
            style={[
              { flexGrow: 1 },
              areEqual ? { width: `${Math.floor(100 / values.length)}%` } : { paddingHorizontal: 4 },
              isSelected && { backgroundColor: colors.darkGreenContrast },
            ]}
          />
        );
      })}
    </Box>
  );
}

interface ToggleTabBarButtonProps {
  text: string;
  textStyle: StyleProp<TextStyle>;
  icon: ReactElement | undefined;
  isSelected: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

const ToggleTabBarButton = ({ text, textStyle, icon, isSelected, onPress, style }: ToggleTabBarButtonProps) => (
  <PressArea
    feedback={isAndroid() ? 'ripple' : 'dim'}
    accessibilityRole="button"
    accessibilityState={{ selected: isSelected }}
    onPress={onPress}
    style={[
      {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: 6,
        minHeight: 40,
        paddingVertical: 2,
        borderRadius: RADIUS,
      },
      style,
    ]}
  >
    {icon}
    <Text variant="md" numberOfLines={1} flexShrink={1} maxFontSizeMultiplier={LARGEST_IN_BAR} style={textStyle}>
      {text}
    </Text>
  </PressArea>
);
