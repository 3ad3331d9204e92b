import { Text } from '../../design-system/Text';

/** A title only for screen readers, on screens without space for one. */
export const SpokenTitle = ({ children, keepsFocus }: { children: string; keepsFocus?: boolean }) => (
  // Must not be transparent, as iPhones skip transparent elements.
  <Text
    accessibilityRole="header"
    isScreenTitle
    keepsFocus={keepsFocus}
    position="absolute"
    width={1}
    height={1}
    overflow="hidden"
  >
    {children}
  </Text>
);
