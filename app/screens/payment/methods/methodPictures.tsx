import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { AddOutline24Icon } from '../../../design-system/icons';
import { Picture } from '../../../design-system/Picture';
import { Text } from '../../../design-system/Text';
import type { ColorName } from '../../../design-system/theme';
import { images } from '../../../images';
import { type AnyPaymentMethod, isStoredPaymentMethod, isVipps } from '../api/paymentRecords';
import { paymentTexts } from '../paymentTexts';

const { paymentMethods } = images;

export function getPaymentImage(brand: string) {
  if (brand === 'VISA' || brand === 'AMEX' || brand === 'MASTERCARD') return paymentMethods[brand];
  return paymentMethods.DEFAULTPAYMENT;
}

/** Four dots in place of a card's hidden digits. */
export const Dots = ({ color = 'darkGrey', style }: { color?: ColorName; style?: StyleProp<ViewStyle> }) => (
  <Box flexDirection="row" alignItems="center" style={style}>
    {[1, 2, 3, 4].map((dot) => (
      <Box key={dot} backgroundColor={color} style={{ width: 3, height: 3, borderRadius: 1.5, marginHorizontal: 1 }} />
    ))}
  </Box>
);

export const PaymentMethodNewCard = () => (
  <Box flexDirection="row" alignItems="center" gap={2} flexShrink={1}>
    <AddOutline24Icon />
    <Text variant="md" flexShrink={1}>
      {paymentTexts('new_payment_card')}
    </Text>
  </Box>
);

/** A way to pay, as its picture or name. */
export function PaymentMethodTypes({ paymentMethod }: { paymentMethod: AnyPaymentMethod }) {
  if (isStoredPaymentMethod(paymentMethod)) {
    return (
      <Box flexDirection="row" alignItems="center" gap={1}>
        <Logo source={getPaymentImage(paymentMethod.name.toUpperCase())} />
        <Dots />
        <Text variant="sm" fontWeight="bold">
          {paymentMethod.lastFour}
        </Text>
      </Box>
    );
  }
  if (isVipps(paymentMethod)) return <Logo source={paymentMethods.VIPPS} />;
  if (paymentMethod.paymentType === 'CARD') return <PaymentMethodNewCard />;
  return <Text variant="md">{paymentMethod.name}</Text>;
}

const Logo = ({ source }: { source: number }) => (
  <Picture source={source} resizeMode="contain" style={{ width: 46, height: 28 }} />
);
