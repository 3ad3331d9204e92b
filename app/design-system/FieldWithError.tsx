import { createContext, type ReactNode, useContext, useId } from 'react';
import { operatingSystem } from '../platform/operatingSystem';
import { Box } from './Box';
import { Text, type TextProps } from './Text';

const FieldErrorContext = createContext<{ id: string; message: string } | undefined>(undefined);

interface FieldWithErrorProps {
  error: string | undefined;
  errorProps?: TextProps;
  children: ReactNode;
}

/** A field with its error below. Screen readers read the error when it appears, and again with the field. */
export function FieldWithError({ error, errorProps, children }: FieldWithErrorProps) {
  const id = useId();
  return (
    <>
      <FieldErrorContext value={error ? { id, message: error } : undefined}>{children}</FieldErrorContext>
      <Box accessibilityLiveRegion="polite">
        {error ? (
          <Text id={id} variant="sm" color="brightRed" marginTop={0.5} {...errorProps}>
            {error}
          </Text>
        ) : null}
      </Box>
    </>
  );
}

interface ErrorReference {
  accessibilityHint?: string;
  'aria-describedby'?: string;
}

/** For the field inside. Phones can't link a field to its error text, so the field's hint repeats it. */
export function useErrorOfField(isInvalid: boolean): ErrorReference {
  const error = useContext(FieldErrorContext);
  if (!error || !isInvalid) return {};
  return operatingSystem.name === 'web' ? { 'aria-describedby': error.id } : { accessibilityHint: error.message };
}
