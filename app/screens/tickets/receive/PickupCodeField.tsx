import { InputFieldWithValidation } from '../../../components/fields/FramedInput';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { isPickupCodeInvalid } from './isPickupCodeInvalid';
import { pickupCodeTexts as text } from './pickupCodeTexts';

export interface PickupCodeFieldProps {
  pickupCode: string;
  setPickupCode: (code: string) => void;
}

interface MoreProps extends PickupCodeFieldProps {
  showsInvalid: boolean;
  /** Whether the backend has refused the code. */
  isRefused?: boolean;
  autoFocus?: boolean;
  onFocus?: () => void;
  onSubmit: () => void;
}

/** Extracts the code from pasted text, which may contain spaces, a full stop or the whole message. */
function readCode(typed: string): string {
  const [code] = /\b(?:[a-z\d]{3}-){2}[a-z\d]{3}\b/i.exec(typed) ?? [];
  return code ?? typed.replace(/[^a-z\d-]/gi, '');
}

export const PickupCodeField = ({
  pickupCode,
  setPickupCode,
  showsInvalid,
  isRefused = false,
  onSubmit,
  ...field
}: MoreProps) => (
  <Box gap={3}>
    <Text variant="sm">{text('pickup_code_modal_info_text')}</Text>
    <InputFieldWithValidation
      {...field}
      value={pickupCode}
      onChange={(typed) => setPickupCode(readCode(typed))}
      onClear={() => setPickupCode('')}
      label={text('pickup_code_modal_input_field_placeholder')}
      errorMessage={
        showsInvalid && isPickupCodeInvalid(pickupCode) ? text('pickup_code_modal_invalid_code') : undefined
      }
      {...(isRefused && { isInvalid: true })}
      autoCapitalize="characters"
      onSubmitEditing={onSubmit}
    />
  </Box>
);
