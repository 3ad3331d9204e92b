import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../../components/colors';
import { SIZES } from '../../components/SIZES';
import { PressArea } from '../../design-system/base/PressArea';
import { DropdownDownFill18Icon } from '../../design-system/icons';

interface TravelPlannerButtonProps {
  onPress: () => void;
  accessibilityLabel: string;
  /** Animates from 0 (closed) to 1 (open). */
  animationValue: Animated.Value;
  isExpanded?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A button that opens something below it. Its arrow then points up. */
export function TravelPlannerButton({
  onPress,
  accessibilityLabel,
  animationValue,
  isExpanded,
  style,
  children,
}: TravelPlannerButtonProps) {
  const rotateX = animationValue.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <PressArea
      feedback="dim"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ expanded: isExpanded }}
      onPress={onPress}
      hitSlop={6}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          gap: SIZES.XS,
          marginTop: SIZES.SM,
          paddingVertical: SIZES.XS,
          paddingHorizontal: 8,
          borderWidth: 1,
          borderColor: colors.blueGrey40,
          borderRadius: 12,
        },
        style,
      ]}
    >
      {children}
      <Animated.View style={{ transform: [{ rotateX }] }}>
        <DropdownDownFill18Icon />
      </Animated.View>
    </PressArea>
  );
}
