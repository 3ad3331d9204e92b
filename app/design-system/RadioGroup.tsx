import { createContext, type ReactNode, useContext } from 'react';
import { Box, type BoxProps } from './Box';
import { PressArea } from './base/PressArea';
import { RadioMark } from './base/RadioMark';
import { radioGroupKeys } from './base/radioGroupKeys';
import { useTextGrowth } from './base/useTextGrowth';
import { useTheme } from './OrbelProvider';
import { Stack } from './Stack';

interface RadioGroupState {
  /** The group's name, also for screen readers. */
  name: string;
  /** The value of the chosen button, held by the owner. */
  value?: string | undefined;
  onChange: (value: string) => void;
  isDisabled?: boolean | undefined;
  isInvalid?: boolean | undefined;
}

const RadioGroupContext = createContext<RadioGroupState | undefined>(undefined);
const RadioGroupProvider = RadioGroupContext.Provider;

type RadioGroupProps = BoxProps & RadioGroupState;

/** Radio buttons of which one is chosen. They wrap if a row is full. */
export function RadioGroup({
  name,
  value,
  onChange,
  isDisabled,
  isInvalid,
  flexDirection = 'row',
  children,
  ...boxProps
}: RadioGroupProps) {
  return (
    <Box
      flexDirection={flexDirection}
      accessibilityLabel={name}
      accessibilityRole="radiogroup"
      aria-invalid={isInvalid}
      {...radioGroupKeys}
      {...boxProps}
    >
      <RadioGroupProvider value={{ name, value, onChange, isDisabled, isInvalid }}>
        <Stack flexDirection={flexDirection} flexShrink={1} flexWrap="wrap" spacing={3}>
          {children}
        </Stack>
      </RadioGroupProvider>
    </Box>
  );
}

interface RadioProps {
  value: string;
  /** Only for use outside of a group, which otherwise decides. */
  isChecked?: boolean | undefined;
  /** Only for use outside of a group. */
  onChange?: ((value: string) => void) | undefined;
  isDisabled?: boolean | undefined;
  isInvalid?: boolean | undefined;
  accessibilityLabel?: string | undefined;
  children?: ReactNode;
}

export function Radio({ value, children, accessibilityLabel, ...own }: RadioProps) {
  const { colors } = useTheme();
  const growth = useTextGrowth();
  const group = useContext(RadioGroupContext);
  const isChecked = group ? group.value === value : own.isChecked === true;
  const onChange = group ? group.onChange : own.onChange;
  const isDisabled = own.isDisabled || group?.isDisabled || false;
  const isInvalid = own.isInvalid || group?.isInvalid || false;

  return (
    <PressArea
      onPress={() => onChange?.(value)}
      isDisabled={isDisabled}
      hitSlop={10}
      radius="xs"
      accessibilityRole="radio"
      accessibilityState={{ checked: isChecked, disabled: isDisabled }}
      accessibilityLabel={accessibilityLabel}
      style={{ flexDirection: 'row', outlineOffset: 3 }}
    >
      {(isPressed) => (
        <>
          <RadioMark
            size={24 * growth}
            isChecked={isChecked}
            color={colors[getMarkColor({ isChecked, isDisabled, isInvalid })]}
            backgroundColor={colors[isDisabled ? 'lightGrey' : isPressed ? 'mint' : 'white']}
          />
          <Box flexShrink={1} marginLeft={1} marginTop={0.5}>
            {children}
          </Box>
        </>
      )}
    </PressArea>
  );
}

function getMarkColor({ isChecked, isDisabled, isInvalid }: Record<'isChecked' | 'isDisabled' | 'isInvalid', boolean>) {
  if (isDisabled) return 'steel';
  if (isInvalid) return 'brightRed';
  return isChecked ? 'pine' : 'dimGrey';
}
