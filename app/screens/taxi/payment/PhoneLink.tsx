import { getPressTraits } from '../../../design-system/base/getPressTraits';
import { followLink } from '../../../design-system/Link';
import { Text, type TextProps } from '../../../design-system/Text';

interface PhoneLinkProps extends Pick<TextProps, 'textDecorationLine'> {
  phoneNumber: string;
  children: string;
}

/** Calls somebody from within a sentence. */
export function PhoneLink({ phoneNumber, children, ...props }: PhoneLinkProps) {
  const href = `tel:${phoneNumber}`;
  const traits = getPressTraits({ accessibilityRole: 'link', href, onPress: () => followLink({ href }) });
  return (
    <Text {...props} {...(traits as TextProps)} fontWeight="bold" suppressHighlighting>
      {children}
    </Text>
  );
}
