import { atom, useAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useHolder, useUserId } from '../../../core/session/userIdAtom';
import { Button } from '../../../design-system/Button';
import { useActiveTripsRemoteState } from '../../../travel/trips/trips-state/activeTrips';
import { isPickupCodeInvalid } from './isPickupCodeInvalid';
import { PickupCodeModalDownloadTicketBody, TICKETS_NOT_LOADED } from './PickupCodeModalDownloadTicketBody';
import { PickupCodeModalInputBody } from './PickupCodeModalInputBody';
import { pickupCodeTexts as text } from './pickupCodeTexts';
import { useClaimTicket } from './useClaimTicket';

/** Outlasts the list, which is drawn anew when a code leads to a sign-in. */
const typedCodeAtom = atom<{ holder: string | null; code: string }>({ holder: null, code: '' });

/** Nobody else finds it. */
function useTypedCode(): [code: string, setCode: (code: string) => void] {
  const holder = useHolder();
  const [typed, setTyped] = useAtom(typedCodeAtom);
  return [typed.holder === holder ? typed.code : '', (code) => setTyped({ holder, code })];
}

/** For whoever was told a code instead of being sent its link. */
export function PickupCodeContainer() {
  const userId = useUserId();
  const [typedCode, setTypedCode] = useTypedCode();
  const drawer = useDisclosure(userId !== null && typedCode !== '');
  const close = () => {
    setTypedCode('');
    drawer.onClose();
  };
  return (
    <>
      <Button variant="tertiary" onPress={drawer.onOpen}>
        {text('pickup_code_modal_title')}
      </Button>
      <BottomDrawer isVisible={drawer.isOpen} onClose={close} avoidKeyboard>
        <DrawerHeader size="small">{text('pickup_code_modal_title')}</DrawerHeader>
        <DrawerFooter style={{ marginTop: 0 }}>
          <PickupCodeSteps closePickupCodeModal={close} />
        </DrawerFooter>
      </BottomDrawer>
    </>
  );
}

/** Lives as long as the drawer is open, so that each opening begins anew. A claim goes on without it. */
function PickupCodeSteps({ closePickupCodeModal }: { closePickupCodeModal: () => void }) {
  const claimTicket = useClaimTicket();
  const [typedCode, setTypedCode] = useTypedCode();
  const [pickupCode, setCode] = useState(typedCode);
  const setPickupCode = (code: string) => {
    setCode(code);
    setTypedCode(code);
  };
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
  // Only the trips themselves prove it: the sign-in page of a network on board answers everything with success.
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
