import { createContext, type ReactNode, useContext, useId } from 'react';
import { operatingSystem } from '../platform/operatingSystem';
import { Box } from './Box';
import { Text, type TextProps } from './Text';

const FieldErrorContext = createContext<{ id: string; message: string } | undefined>(undefined);

interface FieldWithErrorProps {
  /** What is wrong with the entry. */
  error: string | undefined;
  /** How the error looks. */
  errorProps?: TextProps;
  children: ReactNode;
}

/** A field and, below it, what is wrong with its entry: said when it appears, and again with the field itself. */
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

/** For the field inside. Phones have no reference from one element to another, so the hint repeats the words. */
export function useErrorOfField(isInvalid: boolean): ErrorReference {
  const error = useContext(FieldErrorContext);
  if (!error || !isInvalid) return {};
  return operatingSystem.name === 'web' ? { 'aria-describedby': error.id } : { accessibilityHint: error.message };
}
