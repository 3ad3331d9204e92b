import { Text } from '../../design-system/Text';

/** The title of a screen that has no room for one: only screen readers meet it. */
export const SpokenTitle = ({ children, keepsFocus }: { children: string; keepsFocus?: boolean }) => (
  // Not transparent: iPhones skip what is.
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
