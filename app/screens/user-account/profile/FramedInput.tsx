import { type ComponentProps, useState } from 'react';
import { Box } from '../../../design-system/Box';
import { FieldWithError } from '../../../design-system/FieldWithError';
import { Input } from '../../../design-system/Input';

/** The frame of every field of the profile. */
export const fieldFrame = {
  borderWidth: 1,
  borderColor: 'dimGrey',
  borderRadius: 'md',
  paddingHorizontal: 3,
} as const;

/** A text field whose frame changes only with focus and errors. */
export function FramedInput({ isInvalid, onFocus, onBlur, ...props }: ComponentProps<typeof Input>) {
  const [hasFocus, setHasFocus] = useState(false);
  const { borderWidth, borderColor, ...shape } = fieldFrame;
  return (
    <Input
      autoCorrect={false}
      spellCheck={false}
      {...shape}
      {...(!hasFocus && !isInvalid && { borderWidth, borderColor })}
      {...props}
      isInvalid={isInvalid}
      onFocus={() => {
        setHasFocus(true);
        onFocus?.();
      }}
      onBlur={() => {
        setHasFocus(false);
        onBlur?.();
      }}
    />
  );
}

/** A text field of the profile with its error below. */
export const ProfileTextField = ({
  errorMessage,
  ...props
}: ComponentProps<typeof Input> & { errorMessage: string | undefined }) => (
  <Box>
    <FieldWithError error={errorMessage}>
      <FramedInput isInvalid={!!errorMessage} {...props} />
    </FieldWithError>
  </Box>
);
