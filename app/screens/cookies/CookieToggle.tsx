import { Toggle } from '../../components/fields/Toggle';
import { Box, type BoxProps } from '../../design-system/Box';
import { Text } from '../../design-system/Text';

interface CookieToggleProps extends BoxProps {
  title: string;
  description: string;
  isDisabled?: boolean;
  onValueChange: () => void;
  /** "right" means on. */
  side: 'left' | 'right';
}

export const CookieToggle = ({
  title,
  description,
  isDisabled = false,
  onValueChange,
  side,
  ...layout
}: CookieToggleProps) => (
  <Box gap={1} {...layout}>
    <Box flexDirection="row" alignItems="center" gap={2}>
      <Toggle side={side} isDisabled={isDisabled} accessibilityHint={title} onValueChange={onValueChange} />
      <Text variant="md" fontWeight="bold" flex={1}>
        {title}
      </Text>
    </Box>
    <Text variant="sm">{description}</Text>
  </Box>
);
