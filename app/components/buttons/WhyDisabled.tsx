import { Text } from '../../design-system/Text';

/** Above a button that is off, and doesn't say itself what is missing. */
export const WhyDisabled = ({ children }: { children: string | undefined }) =>
  children ? (
    <Text variant="sm" textAlign="center" marginBottom={1}>
      {children}
    </Text>
  ) : null;
