import { LayoutAnimation } from 'react-native';
import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { EditOutline18Icon } from '../../../design-system/icons';
import type { AnyPaymentMethod } from '../api/paymentRecords';
import { getPaymentMethodAccessibilityLabel, paymentMethodTexts } from '../paymentMethodTexts';
import { PaymentMethodTypes } from './methodPictures';
import { paymentEvents } from './paymentEvents';

interface SelectedPaymentMethodProps {
  selectedPaymentMethod: AnyPaymentMethod;
  onSetShowOtherMethods: () => void;
}

export const SelectedPaymentMethod = ({ selectedPaymentMethod, onSetShowOtherMethods }: SelectedPaymentMethodProps) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    alignItems="center"
    justifyContent="space-between"
    minHeight={54}
    paddingHorizontal={2}
    paddingVertical={1}
    borderRadius="sm"
    borderStyle="solid"
    borderWidth={1}
    style={{ borderColor: colors.blueGrey20, columnGap: 12, alignContent: 'center' }}
  >
    <Box
      accessible
      flexShrink={1}
      role="img"
      accessibilityLabel={getPaymentMethodAccessibilityLabel(selectedPaymentMethod)}
      accessibilityHint={paymentMethodTexts('selected_payment_method')}
    >
      <PaymentMethodTypes paymentMethod={selectedPaymentMethod} />
    </Box>
    <Button
      variant="tertiary"
      size="xs"
      leftIcon={<EditOutline18Icon />}
      accessibilityLabel={paymentMethodTexts('change_payment_method')}
      onPress={() => {
        onSetShowOtherMethods();
        paymentEvents.EDIT_PAYMENT_BUTTON();
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      }}
    >
      {paymentMethodTexts('change')}
    </Button>
  </Box>
);
