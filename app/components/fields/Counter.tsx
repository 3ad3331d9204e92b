import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import { IconButton } from '../../design-system/IconButton';
import { AddFill30Icon, SubtractFill30Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';

interface CounterProps {
  onDecrease: () => void;
  onIncrease: () => void;
  count: number;
  style?: StyleProp<ViewStyle>;
  /** The minus button is hidden at this count. */
  minCount?: number;
  /** The plus button is hidden at this count. Without it there is no limit. */
  maxCount?: number | undefined;
  accessibilityLabelDecrease: string;
  accessibilityLabelIncrease: string;
  disabled?: boolean;
  hideIncreaseButton?: boolean;
}

/** A number with a minus and a plus button. The owner keeps the count. */
export function Counter({
  onDecrease,
  onIncrease,
  count,
  style,
  minCount = 0,
  maxCount,
  accessibilityLabelDecrease,
  accessibilityLabelIncrease,
  disabled = false,
  hideIncreaseButton = false,
}: CounterProps) {
  const canIncrease = !hideIncreaseButton && (maxCount === undefined || maxCount > count);
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="center" minHeight={30} style={style}>
      <Box minWidth={30}>
        {minCount < count ? (
          <IconButton
            variant="ghost"
            size="xs"
            icon={<SubtractFill30Icon color={disabled ? 'platinum' : 'darkGrey'} />}
            isDisabled={disabled}
            accessibilityLabel={accessibilityLabelDecrease}
            onPress={onDecrease}
          />
        ) : null}
      </Box>
      <Text variant="md" fontWeight="bold" textAlign="center" marginHorizontal={2} accessibilityLiveRegion="polite">
        {count === 0 ? '' : count}
      </Text>
      <Box minWidth={30}>
        {canIncrease ? (
          <IconButton
            variant="ghost"
            size="xs"
            icon={<AddFill30Icon color={disabled ? 'platinum' : 'primaryGreen'} />}
            isDisabled={disabled}
            accessibilityLabel={accessibilityLabelIncrease}
            onPress={onIncrease}
          />
        ) : null}
      </Box>
    </Box>
  );
}
