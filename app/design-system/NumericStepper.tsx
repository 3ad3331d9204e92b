import { useRef } from 'react';
import type { AccessibilityActionEvent, ViewInstance } from 'react-native';
import { isAndroid, isIos } from '../core/device/device';
import { setAccessibilityFocus } from '../platform/setAccessibilityFocus';
import { Box } from './Box';
import { designSystemTexts } from './designSystemTexts';
import { IconButton } from './IconButton';
import { AddFill30Icon, SubtractFill30Icon } from './icons';
import { Stack } from './Stack';
import { Text } from './Text';

interface NumericStepperProps {
  /** The current count, held by the owner. */
  value: number;
  onChange: (value: number) => void;
  /** Name of what is counted, for screen readers. */
  name: string;
  minValue?: number | undefined;
  maxValue?: number | undefined;
  isDisabled?: boolean | undefined;
}

export function NumericStepper({
  value,
  onChange,
  name,
  minValue = 0,
  maxValue = 99,
  isDisabled = false,
}: NumericStepperProps) {
  const isAboveMinimum = value > minValue;
  const isAtMaximum = value >= maxValue;
  const canAdd = !isDisabled && !isAtMaximum;
  const add = () => canAdd && onChange(value + 1);
  const remove = () => !isDisabled && isAboveMinimum && onChange(value - 1);
  const addLabel = `${designSystemTexts('accessibility_label_add')} ${name}`;
  const removeLabel = `${designSystemTexts('accessibility_label_remove')} ${name}`;

  const addButton = useRef<ViewInstance>(null);
  const isOnPhone = isAndroid() || isIos();
  // On phones, screen readers adjust the whole stepper by a swipe or the volume keys. In browsers they use its buttons.
  const traits = isOnPhone
    ? ({
        accessible: true,
        accessibilityRole: 'adjustable',
        accessibilityValue: { min: minValue, max: maxValue, now: value, text: String(value) },
        accessibilityState: { disabled: isDisabled },
        accessibilityActions: [
          { name: 'increment', label: addLabel },
          { name: 'decrement', label: removeLabel },
        ],
        onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
          nativeEvent.actionName === 'increment' ? add() : remove(),
      } as const)
    : ({ role: 'group' } as const);

  return (
    <Stack
      spacing={2}
      flexDirection="row"
      flexShrink={0}
      alignItems="center"
      justifyContent="space-between"
      accessibilityLabel={name}
      {...traits}
    >
      {isAboveMinimum ? (
        <IconButton
          variant="ghost"
          size="xs"
          icon={<SubtractFill30Icon color={isDisabled ? 'steel' : 'primaryGreen'} />}
          isDisabled={isDisabled}
          accessibilityLabel={removeLabel}
          onPress={() => {
            remove();
            // At the minimum this button disappears, so move the keyboard's focus to the other one.
            if (!isOnPhone && value - 1 <= minValue) setAccessibilityFocus(addButton.current);
          }}
        />
      ) : null}
      {isAboveMinimum ? (
        <Box minWidth={20} accessibilityLiveRegion={isOnPhone ? 'none' : 'polite'}>
          <Text variant="md" fontWeight="bold" textAlign="center">
            {value}
          </Text>
        </Box>
      ) : null}
      <IconButton
        areaRef={addButton}
        variant="ghost"
        size="xs"
        icon={<AddFill30Icon color={canAdd ? 'primaryGreen' : 'steel'} />}
        isDisabled={!canAdd}
        accessibilityLabel={addLabel}
        onPress={add}
      />
    </Stack>
  );
}
