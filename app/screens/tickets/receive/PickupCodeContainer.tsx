import { useEffect, useState } from 'react';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Button } from '../../../design-system/Button';
import { useActiveTripsRemoteState } from '../../../travel/trips/trips-state/activeTrips';
import { isPickupCodeInvalid } from './isPickupCodeInvalid';
import type { PickupCodeFieldProps } from './PickupCodeField';
import { PickupCodeModalDownloadTicketBody, TICKETS_NOT_LOADED } from './PickupCodeModalDownloadTicketBody';
import { PickupCodeModalInputBody } from './PickupCodeModalInputBody';
import { pickupCodeTexts as text } from './pickupCodeTexts';
import { useClaimTicket } from './useClaimTicket';

/** For travellers who were given a pickup code instead of a link. */
export function PickupCodeContainer() {
  const drawer = useDisclosure();
  // Kept outside the drawer, whose content is remounted after a sign-in.
  const [pickupCode, setPickupCode] = useState('');
  const open = () => {
    setPickupCode('');
    drawer.onOpen();
  };
  return (
    <>
      <Button variant="tertiary" onPress={open}>
        {text('pickup_code_modal_title')}
      </Button>
      <BottomDrawer isVisible={drawer.isOpen} onClose={drawer.onClose} avoidKeyboard>
        <DrawerHeader size="small">{text('pickup_code_modal_title')}</DrawerHeader>
        <DrawerFooter style={{ marginTop: 0 }}>
          <PickupCodeSteps
            pickupCode={pickupCode}
            setPickupCode={setPickupCode}
            closePickupCodeModal={drawer.onClose}
          />
        </DrawerFooter>
      </BottomDrawer>
    </>
  );
}

interface PickupCodeStepsProps extends PickupCodeFieldProps {
  closePickupCodeModal: () => void;
}

/** Mounted only while the drawer is open, so that each opening starts afresh. A running claim continues without it. */
function PickupCodeSteps({ pickupCode, setPickupCode, closePickupCodeModal }: PickupCodeStepsProps) {
  const claimTicket = useClaimTicket();
  const [waitingForResponse, setWaitingForResponse] = useState(false);
  const [pickupCodeError, setPickupCodeError] = useState<unknown>();
  const [isClaimed, setIsClaimed] = useState(false);
  const [inputValidation, setInputValidation] = useState(false);

  const [isAccepted, setIsAccepted] = useState(false);
  const tripsState = useActiveTripsRemoteState();

  const startPickupCodeClaim = async () => {
    setWaitingForResponse(true);
    try {
      const isHere = await claimTicket(pickupCode);
      setIsAccepted(isHere);
      setWaitingForResponse(isHere);
    } catch (error) {
      setPickupCodeError(error);
      setWaitingForResponse(false);
    }
  };
  // Only the reloaded trips prove success: the login page of an on-board network answers every request with "OK".
  useEffect(() => {
    if (!isAccepted || tripsState === 'loading') return;
    setIsAccepted(false);
    setWaitingForResponse(false);
    setIsClaimed(tripsState === 'hasValue');
    setPickupCodeError(tripsState === 'hasValue' ? undefined : TICKETS_NOT_LOADED);
  }, [isAccepted, tripsState]);
  const handleInputValidation = () => {
    if (waitingForResponse) return;
    const isInvalid = isPickupCodeInvalid(pickupCode);
    setInputValidation(isInvalid);
    if (!isInvalid) startPickupCodeClaim();
  };

  const field = { pickupCode, setPickupCode, waitingForResponse };
  if (!isClaimed && !pickupCodeError) {
    return <PickupCodeModalInputBody {...field} startPickupCodeClaim={startPickupCodeClaim} />;
  }
  return (
    <PickupCodeModalDownloadTicketBody
      {...field}
      closePickupCodeModal={closePickupCodeModal}
      handleInputValidation={handleInputValidation}
      pickupCodeError={pickupCodeError}
      inputValidation={inputValidation}
    />
  );
}
