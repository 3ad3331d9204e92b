import { type ComponentProps, useState } from 'react';
import { Box, Input, Text } from '../../../design-system';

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

/** What is wrong with the field above. */
export const FieldError = ({ message }: { message: string | undefined }) => (
  <Box accessibilityLiveRegion="polite">
    {message ? (
      <Text variant="sm" color="brightRed" marginTop={0.5}>
        {message}
      </Text>
    ) : null}
  </Box>
);

/** A text field of the profile with its error below. */
export const ProfileTextField = ({
  errorMessage,
  ...props
}: ComponentProps<typeof Input> & { errorMessage: string | undefined }) => (
  <Box>
    <FramedInput isInvalid={!!errorMessage} {...props} />
    <FieldError message={errorMessage} />
  </Box>
);
