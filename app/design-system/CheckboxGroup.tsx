import { createContext, useContext } from 'react';
import { Box, type BoxProps } from './Box';
import { Stack } from './Stack';

interface CheckboxGroupState {
  isDisabled?: boolean | undefined;
  isInvalid?: boolean | undefined;
  /** Called at each change with the checkbox's name and new state. */
  onChange?: ((change: Record<string, boolean>) => void) | undefined;
}

const CheckboxGroupContext = createContext<CheckboxGroupState | undefined>(undefined);
const CheckboxGroupProvider = CheckboxGroupContext.Provider;

/** The surrounding group, if any. */
export const useCheckboxGroup = () => useContext(CheckboxGroupContext);

type CheckboxGroupProps = BoxProps & CheckboxGroupState;

/** Checkboxes with shared state and one change handler. They wrap if a row is full. */
export function CheckboxGroup({
  onChange,
  isDisabled,
  isInvalid,
  flexDirection = 'row',
  children,
  ...boxProps
}: CheckboxGroupProps) {
  return (
    <Box {...boxProps} flexDirection={flexDirection}>
      <CheckboxGroupProvider value={{ isDisabled, isInvalid, onChange }}>
        <Stack flexDirection={flexDirection} flexShrink={1} flexWrap="wrap" spacing={3}>
          {children}
        </Stack>
      </CheckboxGroupProvider>
    </Box>
  );
}
