import { Text } from '../../design-system/Text';

/** Goes above a disabled button and says what is missing. */
export const WhyDisabled = ({ children }: { children: string | undefined }) =>
  children ? (
    <Text variant="sm" textAlign="center" marginBottom={1}>
      {children}
    </Text>
  ) : null;
