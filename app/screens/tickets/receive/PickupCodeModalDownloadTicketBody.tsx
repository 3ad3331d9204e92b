import { useState } from 'react';
import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { FadeIn } from '../../../components/motion/FadeIn';
import { getMessageFromErrorIfPresent, getTitleFromErrorIfPresent } from '../../../core/http/TavoError';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { SuccessIllustration } from '../../../images/resultIllustrations';
import { ticketsNotLoadedTexts } from '../../../travel/trips/card-parts/ticketsNotLoadedTexts';
import { useActiveTrips, useActiveTripsRemoteState } from '../../../travel/trips/trips-state/activeTrips';
import { findClaimedItem, navigateToItem } from './claimedItem';
import { isPickupCodeInvalid } from './isPickupCodeInvalid';
import { PickupCodeField, type PickupCodeFieldProps } from './PickupCodeField';
import { pickupCodeTexts as text } from './pickupCodeTexts';

interface PickupCodeModalDownloadTicketBodyProps extends PickupCodeFieldProps {
  closePickupCodeModal: () => void;
  handleInputValidation: () => void;
  waitingForResponse: boolean;
  pickupCodeError: unknown;
  /** Whether the submitted code has an invalid format. */
  inputValidation: boolean;
}

export const PickupCodeModalDownloadTicketBody = (props: PickupCodeModalDownloadTicketBodyProps) =>
  props.pickupCodeError ? <FailedClaim {...props} /> : <ClaimedTicket {...props} />;

/** The code was accepted, but the trips couldn't be reloaded to show its tickets. */
export const TICKETS_NOT_LOADED = new Error('Tickets not loaded');

export const getErrorMessage = (error: unknown): string =>
  error === TICKETS_NOT_LOADED
    ? ticketsNotLoadedTexts('all')
    : `${getTitleFromErrorIfPresent(error) || text('pickup_code_modal_error_title')}. ${
        getMessageFromErrorIfPresent(error) || text('pickup_code_modal_generic_error')
      }`;

function FailedClaim({
  closePickupCodeModal,
  handleInputValidation,
  waitingForResponse,
  pickupCodeError,
  inputValidation,
  ...field
}: PickupCodeModalDownloadTicketBodyProps) {
  const [isTouched, setIsTouched] = useState(false);
  // Without a message from the backend, the code may still be right.
  const canRetry =
    (isTouched || !getMessageFromErrorIfPresent(pickupCodeError)) && !isPickupCodeInvalid(field.pickupCode);
  return (
    <Box gap={4}>
      <PickupCodeField
        {...field}
        showsInvalid={inputValidation}
        isRefused={!isTouched && pickupCodeError !== TICKETS_NOT_LOADED}
        onFocus={() => setIsTouched(true)}
        onSubmit={handleInputValidation}
      />
      {inputValidation ? null : (
        <FadeIn>
          <StaticMessageBox
            type={MessageBoxType.ERROR}
            markdown={getErrorMessage(pickupCodeError)}
            accessibilityLiveRegion="polite"
          />
        </FadeIn>
      )}
      <ButtonPair>
        <Button variant="secondary" size="lg" onPress={closePickupCodeModal}>
          {text('cancel')}
        </Button>
        <Button
          variant="primary"
          size="lg"
          isDisabled={!canRetry}
          isLoading={waitingForResponse}
          onPress={handleInputValidation}
        >
          {text('pickup_code_modal_try_again')}
        </Button>
      </ButtonPair>
    </Box>
  );
}

function ClaimedTicket({ pickupCode, closePickupCodeModal }: PickupCodeModalDownloadTicketBodyProps) {
  const navigation = useNavigation();
  const activeTrips = useActiveTrips();
  const isReloading = useActiveTripsRemoteState() === 'loading';
  const navigateToTicket = () => {
    const item = activeTrips.state === 'hasValue' && findClaimedItem(activeTrips.contents, pickupCode);
    if (item) navigateToItem(item, navigation);
    closePickupCodeModal();
  };
  return (
    <Box alignItems="center" gap={3} accessibilityLiveRegion="polite">
      <SuccessIllustration width={127} />
      <Text variant="md" fontWeight="bold" textAlign="center">
        {text('pickup_code_modal_ticket_downloaded')}
      </Text>
      <Button
        variant="primary"
        size="lg"
        style={{ alignSelf: 'stretch' }}
        isLoading={isReloading}
        onPress={navigateToTicket}
      >
        {text('pickup_code_modal_go_to_ticket_details')}
      </Button>
    </Box>
  );
}
