import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { getTavoErrorMessageOrDefaultText, isNetworkError, isRefusal } from '../../../core/http/TavoError';
import { useStartTurn } from '../../../core/lifecycle/startTurns';
import { useFetchRequest } from '../../../core/remoteData/useFetchRequest';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { useCanBuy } from '../../../core/session/loginState';
import { waitForUserId } from '../../../core/session/waitForUserId';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { awaitClaimedTicket } from '../../../travel/trips/after-purchase/awaitedTickets';
import { previewPickupCode } from '../../../travel/trips/api/pickupCodeApi';
import { UnclearMove, useIsOnThisPhone } from '../../../travel/trips/move-here/moveToThisPhone';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';
import { receiveTicketTexts as text } from './receiveTicketTexts';
import { TicketPreview } from './TicketPreview';
import { useClaimTicket } from './useClaimTicket';

/** The parameters of a link to a ticket. Each opening of a link gets a new session id. */
export interface PickupCodeParam {
  code: string;
  sessionId: string;
}

interface ReceiveTicketDrawerProps {
  pickupcode: PickupCodeParam;
  /** False on the home screen, where the ticket's card appears when the drawer closes, so no message is needed. */
  isOverScreen?: boolean;
}

/** Lets the traveller accept a ticket that somebody has sent. Asks for a sign-in first if necessary. */
export const ReceiveTicketDrawer = ({ pickupcode, isOverScreen = false }: ReceiveTicketDrawerProps) => (
  <Drawers key={pickupcode.sessionId} code={pickupcode.code} isOverScreen={isOverScreen} />
);

const animateNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** 'BETWEEN' shows nothing: one drawer is closing before the other opens, or the login isn't known yet. */
type DrawerState = 'none' | 'RECEIVE_TICKET' | 'LOGIN_MODAL' | 'BETWEEN';

function Drawers({ code, isOverScreen }: { code: string; isOverScreen: boolean }) {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const isLoginEnough = useCanBuy();
  const [state, setState] = useState<DrawerState>(isLoginEnough ? 'RECEIVE_TICKET' : 'BETWEEN');
  const login = useRef({ isConfirmed: false, isGone: false });
  useStartTurn('sentTicket', state === 'none' ? 'none' : 'wanted');
  // The link may have just started the app, which may still be restoring the login.
  useEffect(() => {
    const begin = (userId: string | null) =>
      setState((current) => {
        if (current !== 'BETWEEN') return current;
        return userId ? 'RECEIVE_TICKET' : 'LOGIN_MODAL';
      });
    waitForUserId().then(begin);
  }, []);
  // An expired login is often noticed only at the first request for the ticket.
  useEffect(() => {
    if (state !== 'RECEIVE_TICKET' || isLoginEnough) return;
    login.current = { isConfirmed: false, isGone: false };
    setState('LOGIN_MODAL');
  }, [state, isLoginEnough]);
  const close = () => setState('none');
  const closeWithTicket = () => {
    if (isOverScreen) setSnackbar({ text: text('fetched'), variant: 'success' });
    close();
  };
  const confirmLogin = () => {
    login.current.isConfirmed = true;
    // Registration has its own screens, so the drawer has already closed by then.
    setState(login.current.isGone ? 'RECEIVE_TICKET' : 'BETWEEN');
  };
  /** Only one drawer can be open, so the next opens after this one has closed. */
  const endLogin = () => {
    login.current.isGone = true;
    if (login.current.isConfirmed) setState('RECEIVE_TICKET');
  };
  return (
    <>
      <BottomDrawer isVisible={state === 'RECEIVE_TICKET'} onClose={close}>
        <ReceiveTicket code={code} onClose={close} onFetched={closeWithTicket} />
      </BottomDrawer>
      <BottomLoginModal
        isVisible={state === 'LOGIN_MODAL'}
        headerText={text('login_to_fetch')}
        onClose={close}
        onValueConfirmed={confirmLogin}
        onModalHide={endLogin}
      />
    </>
  );
}

/** Mounted only while its drawer is open. A running claim continues without it. */
function ReceiveTicket({ code, onClose, onFetched }: { code: string; onClose: () => void; onFetched: () => void }) {
  const claimTicket = useClaimTicket();
  const [preview] = useScreenData(() => previewPickupCode(code).finally(animateNextLayout));
  const [claim, startClaim] = useFetchRequest(
    async () => {
      if (!(await claimTicket(code))) return; // a sign-in drawer may have replaced this one
      awaitClaimedTicket(code);
      onFetched();
    },
    [],
    false,
  );
  const isLate = claim.type === 'error' && claim.error instanceof UnclearMove;
  const hasArrived = useIsOnThisPhone(code) && isLate;
  const closeOnArrival = useEffectEvent(onFetched);
  useEffect(() => {
    if (hasArrived) closeOnArrival(); // the ticket's card is below this drawer
  }, [hasArrived]);
  const failure = [preview, claim].find((request) => request.type === 'error');
  const isClaiming = claim.type === 'loading';
  // After a network error the traveller can safely try again: at worst, the ticket is already here.
  const isRefused = preview.type === 'error' || (claim.type === 'error' && isRefusal(claim.error));
  return (
    <>
      <DrawerHeader>{text('fetch_ticket')}</DrawerHeader>
      <Box>
        {failure?.type === 'error' ? (
          <StaticMessageBox
            type={MessageBoxType.IMPORTANT_MESSAGE}
            markdown={getFailureText(failure.error)}
            accessibilityLiveRegion="polite"
          />
        ) : (
          <TicketPreview trip={preview.type === 'success' ? preview.body.trip : undefined} />
        )}
      </Box>
      <DrawerFooter>
        <ButtonPair>
          <Button variant="tertiary" size="lg" isDisabled={isClaiming} onPress={onClose}>
            {text('cancel')}
          </Button>
          <Button variant="primary" size="lg" isDisabled={isRefused} isLoading={isClaiming} onPress={startClaim}>
            {text('fetch_ticket')}
          </Button>
        </ButtonPair>
      </DrawerFooter>
    </>
  );
}

const getFailureText = (error: unknown) =>
  getTavoErrorMessageOrDefaultText(text(isNetworkError(error) ? 'no_network' : 'fetch_ticket_error'), error);
