import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { InputFieldWithValidation } from './InputFieldWithValidation';
import { isPickupCodeInvalid } from './isPickupCodeInvalid';
import { pickupCodeTexts as text } from './pickupCodeTexts';

export interface PickupCodeFieldProps {
  pickupCode: string;
  setPickupCode: (code: string) => void;
}

interface MoreProps extends PickupCodeFieldProps {
  showsInvalid: boolean;
  borderColor?: string;
  autofocus?: boolean;
  onFocus?: () => void;
  onSubmit: () => void;
}

export const PickupCodeField = ({
  pickupCode,
  setPickupCode,
  showsInvalid,
  borderColor,
  onSubmit,
  ...field
}: MoreProps) => (
  <Box gap={3}>
    <Text variant="sm">{text('pickup_code_modal_info_text')}</Text>
    <InputFieldWithValidation
      {...field}
      value={pickupCode}
      onChange={setPickupCode}
      onClear={() => setPickupCode('')}
      placeholder={text('pickup_code_modal_input_field_placeholder')}
      errorText={text('pickup_code_modal_invalid_code')}
      showErrorText={showsInvalid && isPickupCodeInvalid(pickupCode)}
      autoCapitalize="characters"
      autoCorrect={false}
      spellCheck={false}
      accessibilityRole="none"
      onSubmitEditing={onSubmit}
      style={borderColor ? { borderColor } : undefined}
    />
  </Box>
);
