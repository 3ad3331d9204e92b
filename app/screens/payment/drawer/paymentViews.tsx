import { Column } from '../../../components/layout/Column';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ColorSpinner } from '../../../design-system/Spinners';
import { Text } from '../../../design-system/Text';
import { paymentTexts } from '../paymentTexts';

/** Shown while the app checks an unclear payment. */
export const CheckingPayment = () => (
  <Box minHeight={320} alignItems="center" justifyContent="center" gap={3} paddingHorizontal={3}>
    <ColorSpinner width={48} />
    <Text variant="md" textAlign="center" accessibilityLiveRegion="polite">
      {paymentTexts('checking_payment')}
    </Text>
  </Box>
);

/** Nobody knows whether the order is paid, so don't offer to pay again here. */
export const UnclearPayment = ({ onCheckAgain }: { onCheckAgain: () => void }) => (
  <Message
    title={paymentTexts('payment_unclear')}
    text={paymentTexts('payment_unclear_advice')}
    button={paymentTexts('check_again')}
    onPress={onCheckAgain}
  />
);

export const OrderEnded = ({ onLeave }: { onLeave: () => void }) => (
  <Message
    title={paymentTexts('order_ended')}
    text={paymentTexts('order_ended_advice')}
    button={paymentTexts('start_again')}
    onPress={onLeave}
  />
);

interface MessageProps {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

const Message = ({ title, text, button, onPress }: MessageProps) => (
  <Column gap={2}>
    <Box minHeight={180} justifyContent="center" gap={2}>
      <Text
        variant="lg"
        fontWeight="bold"
        textAlign="center"
        accessibilityRole="header"
        accessibilityLiveRegion="polite"
      >
        {title}
      </Text>
      <Text variant="sm" textAlign="center">
        {text}
      </Text>
    </Box>
    <Button variant="primary" size="lg" onPress={onPress}>
      {button}
    </Button>
  </Column>
);
