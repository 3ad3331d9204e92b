import { RadioButtonIcon } from '../../../components/fields/RadioButtonIcon';
import { PressArea } from '../../../design-system/base/PressArea';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';

export interface MenuItemProps {
  label: string;
  selected: boolean;
  onPress: () => void;
  /** Describes what pressing the row does. Read aloud only if it isn't selected. */
  accessibilityLabel: string;
}

/** One of several choices, like a radio button. */
export function MenuItem({ label, selected, onPress, accessibilityLabel }: MenuItemProps) {
  const { spacing } = useTheme();
  return (
    <PressArea
      feedback="dim"
      accessibilityRole="radio"
      accessibilityState={{ selected, checked: selected }}
      accessibilityLabel={selected ? label : accessibilityLabel}
      isDisabled={selected}
      onPress={onPress}
      style={{ flexDirection: 'row', alignItems: 'center', padding: spacing[3], gap: spacing[2] }}
    >
      <Text variant="sm" flex={1}>
        {label}
      </Text>
      <RadioButtonIcon filled={selected} />
    </PressArea>
  );
}
