import type { ColorValue } from 'react-native';
import { PressArea } from '../../../design-system/base/PressArea';
import { useTheme } from '../../../design-system/OrbelProvider';
import { StarIcon } from '../StarIcon';
import { surveyTexts } from '../surveyTexts';

interface StarButtonProps {
  onPress: () => void;
  isSelected: boolean;
  value: number;
  emptyFill: ColorValue;
}

export function StarButton({ onPress, isSelected, value, emptyFill }: StarButtonProps) {
  const { colors } = useTheme();
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={surveyTexts('rate_to_star')(value)}
      accessibilityState={{ selected: isSelected }}
      hitSlop={6}
      radius="sm"
      onPress={onPress}
      style={{ marginRight: 12 }}
    >
      <StarIcon size={36} stroke={colors.darkTeal} fill={isSelected ? colors.darkTeal : emptyFill} />
    </PressArea>
  );
}
