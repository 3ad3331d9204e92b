import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { ArrowRightFill24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';

interface ListNavigationButtonProps {
  onPress: () => void;
  title: string;
  icon?: ReactElement;
}

/** A row that leads to another list. */
export function ListNavigationButton({ onPress, title, icon }: ListNavigationButtonProps) {
  const { colors, spacing } = useTheme();
  return (
    <PressArea
      accessibilityRole="button"
      onPress={onPress}
      style={(isPressed) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing[1],
        paddingVertical: 10,
        paddingHorizontal: 4,
        borderRadius: spacing[2],
        backgroundColor: isPressed ? colors.mint : 'transparent',
      })}
    >
      {icon}
      <Box flex={1}>
        <Text variant="sm" fontWeight="bold">
          {title}
        </Text>
      </Box>
      <ArrowRightFill24Icon />
    </PressArea>
  );
}
