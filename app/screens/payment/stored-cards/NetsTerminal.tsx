import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { Box } from '../../../design-system/Box';
import { useNoteTyping } from '../../../design-system/base/useNoteTyping';
import { ColorSpinner } from '../../../design-system/Spinners';
import { authorizeNewPaymentCard, getPaymentCards } from '../api/paymentApi';
import { PaymentPage } from '../perform/PaymentPage';
import { paymentCardTexts } from './paymentCardTexts';
import { paymentMethodListTexts } from './paymentMethodListTexts';

interface NetsTerminalParams {
  /** The URL of the card terminal's page. */
  url: string;
  userId: string;
  recurringPaymentId: string;
  /** The IDs of the cards that were stored before, if known. */
  knownCardIds?: string[] | undefined;
  onNewCardAdded?: (() => void) | undefined;
}

/** The card terminal: a web page where the traveller enters a card to store in their account. */
export function NetsTerminal() {
  const navigation = useNavigation();
  const { url, userId, recurringPaymentId, ...others } = useRouteParams<NetsTerminalParams>();
  const registration = url && userId && recurringPaymentId ? { url, userId, recurringPaymentId } : undefined;
  const hasRegistration = registration !== undefined;
  useEffect(() => {
    if (!hasRegistration) navigation.goBack(); // only the list of cards can start a registration
  }, [hasRegistration, navigation]);
  return registration ? <CardTerminal {...registration} {...others} /> : null;
}

function CardTerminal({ url, userId, recurringPaymentId, knownCardIds, onNewCardAdded }: NetsTerminalParams) {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const [isAwaitingCardAuthorization, setIsAwaiting] = useState(false);
  const hasEnded = useRef(false); // the page can send more than one message before it closes
  // The app can't see what is typed on this page, so a deep link always asks before closing it.
  const notePage = useEffectEvent(useNoteTyping(url));
  useEffect(() => notePage(), []);

  const goBack = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const endOnce = (end: () => void) => () => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    end();
  };

  const onSuccess = async () => {
    setIsAwaiting(true);
    const outcome = await changeOwnData({
      send: () => authorizeNewPaymentCard(userId, recurringPaymentId),
      load: () => getPaymentCards(userId),
      isDone: (now) =>
        knownCardIds !== undefined && now.some((card) => !knownCardIds.includes(card.paymentAgreementId)),
    });
    if (outcome.type === 'left') return;
    if (outcome.type !== 'done') {
      const { error } = outcome;
      const message =
        'Error authorizing new payment card. This means that the user was not able to add a new payment card in the profile tab.';
      remoteLogger.error(LogSource.PAYMENT, message, { error });
      showAlert({ defaultText: paymentCardTexts('error_adding_card'), error });
    }
    onNewCardAdded?.();
    goBack();
  };
  const onNetsTerminalError = () => {
    remoteLogger.error(LogSource.PAYMENT, 'Error adding a new card in the Nets terminal');
    showAlert({ defaultText: paymentCardTexts('error_adding_card') });
    goBack();
  };

  if (isAwaitingCardAuthorization) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <ColorSpinner height={36} />
      </Box>
    );
  }
  return (
    <Box flex={1} backgroundColor="white">
      <PaymentPage
        url={url}
        title={paymentMethodListTexts('add_card')}
        isAtEdge
        onSuccess={endOnce(onSuccess)}
        onFailure={endOnce(onNetsTerminalError)}
        onCancel={endOnce(goBack)}
      />
    </Box>
  );
}
