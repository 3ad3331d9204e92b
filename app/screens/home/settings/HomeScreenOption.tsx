import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import { Checkbox } from '../../../design-system/Checkbox';
import { Text } from '../../../design-system/Text';

interface HomeScreenOptionProps {
  header: string;
  description?: string;
  icon?: ReactElement;
  checked: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

export const HomeScreenOption = ({
  header,
  description,
  icon,
  checked,
  isDisabled = false,
  onPress,
}: HomeScreenOptionProps) => (
  <Checkbox
    name="homescreenOption"
    isBoxLast
    isChecked={checked}
    isDisabled={isDisabled}
    onChange={onPress}
    accessibilityLabel={`${header}. ${description ?? ''}`}
  >
    <Box flexDirection="row" alignItems="center" gap={2}>
      {icon}
      <Box flexShrink={1}>
        <Text variant="md" fontWeight="bold">
          {header}
        </Text>
        {description ? <Text variant="sm">{description}</Text> : null}
      </Box>
    </Box>
  </Checkbox>
);
