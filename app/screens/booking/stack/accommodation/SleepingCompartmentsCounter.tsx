import { Box } from '../../../../design-system/Box';
import { IconButton } from '../../../../design-system/IconButton';
import { AddFill30Icon, SubtractFill30Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import { bookingStackTexts } from '../bookingStackTexts';

interface SleepingCompartmentsCounterProps {
  count: number;
  minCount?: number | undefined;
  maxCount?: number | undefined;
  onDecrease: (count: number) => void;
  onIncrease: (count: number) => void;
}

export function SleepingCompartmentsCounter({
  count,
  minCount,
  maxCount,
  onDecrease,
  onIncrease,
}: SleepingCompartmentsCounterProps) {
  const getColor = (bound: number | undefined) => (count === bound ? 'steel' : 'primaryGreen');
  return (
    <Box flexDirection="row" alignItems="center" minHeight={30}>
      <IconButton
        variant="ghost"
        size="xs"
        icon={<SubtractFill30Icon color={getColor(minCount)} />}
        accessibilityLabel={bookingStackTexts('accessibility_label_remove')}
        onPress={() => onDecrease(count)}
      />
      <Text variant="md" fontWeight="bold" textAlign="center" minWidth={42} accessibilityLiveRegion="polite">
        {count}
      </Text>
      <IconButton
        variant="ghost"
        size="xs"
        icon={<AddFill30Icon color={getColor(maxCount)} />}
        accessibilityLabel={bookingStackTexts('accessibility_label_add')}
        onPress={() => onIncrease(count)}
      />
    </Box>
  );
}
