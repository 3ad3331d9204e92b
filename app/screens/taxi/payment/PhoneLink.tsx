import { getPressTraits } from '../../../design-system/base/getPressTraits';
import { followLink } from '../../../design-system/Link';
import { Text, type TextProps } from '../../../design-system/Text';

interface PhoneLinkProps extends Pick<TextProps, 'textDecorationLine'> {
  phoneNumber: string;
  children: string;
}

/** A phone number as a link within a sentence. */
export function PhoneLink({ phoneNumber, children, ...props }: PhoneLinkProps) {
  // Older iPhones can't call a number that contains spaces.
  const href = `tel:${phoneNumber.replace(/[^+\d]/g, '')}`;
  const traits = getPressTraits({ accessibilityRole: 'link', href, onPress: () => followLink({ href }) });
  return (
    <Text {...props} {...(traits as TextProps)} fontWeight="bold" suppressHighlighting>
      {children}
    </Text>
  );
}
