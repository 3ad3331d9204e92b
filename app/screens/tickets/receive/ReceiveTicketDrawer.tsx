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
import { useHasLoginEnded } from '../../../core/session/endedLogin';
import { getSettledUserId } from '../../../core/session/getSettledUserId';
import { useLoginState } from '../../../core/session/loginState';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { awaitClaimedTicket } from '../../../travel/trips/after-purchase/awaitedTickets';
import { previewPickupCode } from '../../../travel/trips/api/pickupCodeApi';
import { UnclearMove, useIsOnThisPhone } from '../../../travel/trips/move-here/moveToThisPhone';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';
import { receiveTicketTexts as text } from './receiveTicketTexts';
import { TicketPreview } from './TicketPreview';
import { useClaimTicket } from './useClaimTicket';

/** What a link to a ticket says. Each opening of a link has a session of its own. */
export interface PickupCodeParam {
  code: string;
  sessionId: string;
}

interface ReceiveTicketDrawerProps {
  pickupcode: PickupCodeParam;
  /** Not at home, where the ticket's card is to be seen once the drawer has closed. */
  isOverScreen?: boolean;
}

/** Lets the traveller take over a ticket that somebody has sent, after signing in if need be. */
export const ReceiveTicketDrawer = ({ pickupcode, isOverScreen = false }: ReceiveTicketDrawerProps) => (
  <Drawers key={pickupcode.sessionId} code={pickupcode.code} isOverScreen={isOverScreen} />
);

const animateNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** Between the two drawers nothing is shown, nor until it is known who is signed in. */
type DrawerState = 'none' | 'RECEIVE_TICKET' | 'LOGIN_MODAL' | 'BETWEEN';

function Drawers({ code, isOverScreen }: { code: string; isOverScreen: boolean }) {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [{ isLoggedIn }] = useLoginState();
  const hasLoginEnded = useHasLoginEnded();
  const [state, setState] = useState<DrawerState>(isLoggedIn ? 'RECEIVE_TICKET' : 'BETWEEN');
  const login = useRef({ isConfirmed: false, isGone: false });
  useStartTurn('sentTicket', state === 'none' ? 'none' : 'wanted');
  // The link may have started the app, which then still looks for its traveller.
  useEffect(() => {
    const begin = (userId: string | null) =>
      setState((current) => {
        if (current !== 'BETWEEN') return current;
        return userId ? 'RECEIVE_TICKET' : 'LOGIN_MODAL';
      });
    getSettledUserId().then(begin);
  }, []);
  // Often the first request for the ticket is what shows that the login has run out.
  useEffect(() => {
    if (state !== 'RECEIVE_TICKET' || !hasLoginEnded) return;
    login.current = { isConfirmed: false, isGone: false };
    setState('LOGIN_MODAL');
  }, [state, hasLoginEnded]);
  const close = () => setState('none');
  const closeWithTicket = () => {
    if (isOverScreen) setSnackbar({ text: text('fetched'), variant: 'success' });
    close();
  };
  const confirmLogin = () => {
    login.current.isConfirmed = true;
    // After a registration, which has screens of its own, the drawer is long gone.
    setState(login.current.isGone ? 'RECEIVE_TICKET' : 'BETWEEN');
  };
  /** One drawer at a time: the next comes when the first is gone. */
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

/** Lives as long as its drawer is open. A claim goes on without it. */
function ReceiveTicket({ code, onClose, onFetched }: { code: string; onClose: () => void; onFetched: () => void }) {
  const claimTicket = useClaimTicket();
  const [preview] = useScreenData(() => previewPickupCode(code).finally(animateNextLayout));
  const [claim, startClaim] = useFetchRequest(
    async () => {
      if (!(await claimTicket(code))) return; // a sign-in may have taken this drawer's place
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
    if (hasArrived) closeOnArrival(); // its card is at home, under this drawer
  }, [hasArrived]);
  const failure = [preview, claim].find((request) => request.type === 'error');
  const isClaiming = claim.type === 'loading';
  // After a lost answer the ticket can still be fetched, and is at most here already.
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
