import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';
import { Fade } from '../../../components/motion/Fade';
import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { PressArea } from '../../../design-system/base/PressArea';
import { SuccessOutline18Icon } from '../../../design-system/icons';
import { type AnyPaymentMethod, isNewCard } from '../api/paymentRecords';
import { logSelectedPaymentMethodToAnalytics } from '../paymentMethodTexts';
import { PaymentMethodTypes } from './methodPictures';
import { SaveNewCardCheckbox } from './SaveNewCardCheckbox';

interface PaymentMethodProps {
  item: AnyPaymentMethod;
  isSelected: boolean;
  accessibilityLabel: string;
  onSelectPaymentMethod: (method: AnyPaymentMethod) => void;
  shouldStoreNewCard: boolean;
  onSetShouldStoreNewCard: (shouldStore: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function PaymentMethod({
  item,
  isSelected,
  accessibilityLabel,
  onSelectPaymentMethod,
  shouldStoreNewCard,
  onSetShouldStoreNewCard,
  disabled = false,
  style,
}: PaymentMethodProps) {
  const isSelectedNewCard = isSelected && isNewCard(item);
  return (
    <Box
      {...getBoxShadow('sm')}
      borderRadius="sm"
      borderStyle="solid"
      borderWidth={isSelected ? 2 : 1}
      // Keeps the content in place when the border gets thicker.
      style={[
        {
          padding: isSelected ? 0 : 1,
          borderColor: isSelected ? colors.actionGreen : colors.blueGrey20,
          backgroundColor: isSelectedNewCard ? colors.lightGreen10 : colors.white,
        },
        style,
      ]}
    >
      <PressArea
        accessibilityRole="radio"
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ selected: isSelected, checked: isSelected, disabled }}
        isDisabled={disabled}
        radius="sm"
        onPress={() => {
          onSelectPaymentMethod(item);
          logSelectedPaymentMethodToAnalytics(item);
        }}
      >
        <Box flexDirection="row" alignItems="center" gap={2} minHeight={54} paddingHorizontal={2} paddingVertical={1}>
          {isSelected && !isNewCard(item) ? <SuccessOutline18Icon /> : null}
          <PaymentMethodTypes paymentMethod={item} />
        </Box>
      </PressArea>
      <Fade isVisible={isSelectedNewCard} duration={50}>
        <Box paddingHorizontal={2} paddingBottom={2}>
          <SaveNewCardCheckbox isChecked={shouldStoreNewCard} onPress={onSetShouldStoreNewCard} />
        </Box>
      </Fade>
    </Box>
  );
}
