import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { Card } from '../layout/Card';

interface FloatingButtonProps {
  onPress: () => void;
  accessibilityLabel: string;
  /** The button's position over the content below. */
  positionStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  icon: ReactNode;
}

const SIZE = 40;

export const FloatingButton = ({ onPress, accessibilityLabel, positionStyle, style, icon }: FloatingButtonProps) => (
  <PressArea
    feedback="dim"
    hitSlop={2}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    style={[{ borderRadius: StyleSheet.flatten(style)?.borderRadius }, positionStyle]}
  >
    <Card
      flat
      showTopShadow
      style={[{ width: SIZE, height: SIZE, zIndex: 1, alignItems: 'center', justifyContent: 'center' }, style]}
    >
      {icon}
    </Card>
  </PressArea>
);
