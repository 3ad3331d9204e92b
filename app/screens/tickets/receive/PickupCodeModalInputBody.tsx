import { useState } from 'react';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { isPickupCodeInvalid } from './isPickupCodeInvalid';
import { PickupCodeField, type PickupCodeFieldProps } from './PickupCodeField';
import { pickupCodeTexts as text } from './pickupCodeTexts';

interface PickupCodeModalInputBodyProps extends PickupCodeFieldProps {
  startPickupCodeClaim: () => void;
  waitingForResponse: boolean;
}

export function PickupCodeModalInputBody({
  startPickupCodeClaim,
  waitingForResponse,
  ...field
}: PickupCodeModalInputBodyProps) {
  const [isSubmitted, setIsSubmitted] = useState(false);
  const isInvalid = isPickupCodeInvalid(field.pickupCode);
  const submit = () => {
    setIsSubmitted(true);
    if (!isInvalid && !waitingForResponse) startPickupCodeClaim();
  };
  return (
    <Box gap={4}>
      <PickupCodeField {...field} showsInvalid={isSubmitted} autoFocus onSubmit={submit} />
      <Button
        variant="primary"
        size="lg"
        isDisabled={isInvalid}
        isLoading={waitingForResponse}
        onPress={startPickupCodeClaim}
      >
        {text('pickup_code_modal_add_ticket_button')}
      </Button>
    </Box>
  );
}
