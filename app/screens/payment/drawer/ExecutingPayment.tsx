import { Box } from '../../../design-system/Box';
import { ColorSpinner } from '../../../design-system/Spinners';
import { Text } from '../../../design-system/Text';
import { paymentTexts } from '../paymentTexts';

/** Waits while a paid order is being completed. */
export const ExecutingPayment = () => (
  <Box flexGrow={1} minHeight={320} alignItems="center" justifyContent="center" gap={2} backgroundColor="white">
    <Text variant="lg" fontWeight="bold" textAlign="center">
      {paymentTexts('thank_you_for_travelling')}
    </Text>
    <Text variant="sm" fontWeight="bold" textAlign="center" accessibilityLiveRegion="polite">
      {paymentTexts('executing_payment')}
    </Text>
    <ColorSpinner width={30} />
  </Box>
);
