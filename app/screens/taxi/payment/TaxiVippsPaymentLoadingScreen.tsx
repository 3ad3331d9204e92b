import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { Page } from '../../../components/layout/Page';
import { SpokenTitle } from '../../../components/layout/SpokenTitle';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { isDevEnvironment } from '../../../core/device/appVersion';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useUserId } from '../../../core/session/userIdAtom';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Link } from '../../../design-system/Link';
import { canOpenAddress } from '../../../platform/canOpenAddress';
import { links } from '../../../platform/links';
import { initiateVippsPayment } from '../../../travel/taxi/taxiApi';
import { isPaymentOver, PaymentResponseStatus } from '../../../travel/taxi/taxiPayment';
import { keepPayment, type StartedPayment } from '../order/startedPayments';
import { LeavePaymentButton, useLeavePayment } from './LeavePaymentButton';
import { taxiPaymentTexts } from './taxiPaymentTexts';
import { UnknownPayment } from './UnknownPayment';
import { useHandlePaymentStatus } from './useHandlePaymentStatus';
import { useIgnoredBackButton } from './useIgnoredBackButton';
import { usePollPaymentStatus } from './usePollPaymentStatus';

const events = createAnalyticsEvents('TAXI_VIPPS_PAYMENT_FAILURE');

interface PaymentInVipps extends StartedPayment {
  /** Missing if the request that started the payment failed, or if the app has restarted since. */
  vippsUrl?: string;
}

/** Waits for the traveller to pay in the Vipps app. */
export function TaxiVippsPaymentLoadingScreen() {
  const payment = useRouteParams<PaymentInVipps>();
  return payment.offer ? <FollowedPayment key={payment.offer.id} payment={payment as PaymentInVipps} /> : null;
}

function FollowedPayment({ payment }: { payment: PaymentInVipps }) {
  useIgnoredBackButton();
  useLeaveSignedOut();
  const openVippsApp = useOpenVippsApp(payment);
  const hasOpenedVipps = useRef(false);
  const lastHandled = useRef<string>(undefined);
  const handleStatus = useHandlePaymentStatus(payment);
  // On return to this screen, an unchanged status must be handled again.
  useFocusEffect(
    useCallback(() => {
      lastHandled.current = undefined;
    }, []),
  );

  const { isUnknown, isAsking, checkAgain } = usePollPaymentStatus(
    payment.offer.id,
    (answer) => {
      const isEnded = answer.status === PaymentResponseStatus.SUCCESS || isPaymentOver(answer);
      if (!hasOpenedVipps.current && !isEnded) {
        hasOpenedVipps.current = true;
        keepPayment(payment); // also stores a payment that started late, after it had counted as failed
        openVippsApp();
      }
      const key = `${answer.status} ${answer.errorCause}`;
      if (lastHandled.current !== key) handleStatus(answer);
      lastHandled.current = key;
    },
    (error) => {
      events.TAXI_VIPPS_PAYMENT_FAILURE();
      remoteLogger.error(LogSource.TAXI, 'Could not fetch payment status', error);
    },
  );
  return isUnknown ? (
    <UnknownPayment isAsking={isAsking} onCheckAgain={checkAgain} />
  ) : (
    <LoadingVippsPayment openVippsApp={openVippsApp} />
  );
}

/** Leaves the screen on sign-out. The payment is kept, and its taxi shows on the home screen after the next sign-in. */
function useLeaveSignedOut(): void {
  const leave = useLeavePayment();
  const userId = useUserId();
  useEffect(() => {
    if (!userId) leave();
  }, [userId, leave]);
}

const LoadingVippsPayment = ({ openVippsApp }: { openVippsApp: () => void }) => (
  <Page isTopmost justifyContent="center" alignItems="center" padding={3} gap={3}>
    <SpokenTitle>Vipps</SpokenTitle>
    <ContentLoader>{taxiPaymentTexts('performing_vipps_payment')}</ContentLoader>
    <Link variant="primary" size="sm" alignSelf="center" isExternal onPress={openVippsApp}>
      {taxiPaymentTexts('go_to_vipps_app')}
    </Link>
    <LeavePaymentButton />
  </Page>
);

/** Opens the payment in the Vipps app. If its address is unknown, starting the same payment again returns it. */
function useOpenVippsApp({ offer, messageToCar, vippsUrl }: PaymentInVipps) {
  const url = useRef(vippsUrl);
  return useCallback(async () => {
    try {
      url.current ??= (await initiateVippsPayment({ offerId: offer.id, messageToDriver: messageToCar })).redirectUrl;
      const canOpen = await canOpenAddress(url.current);
      if (!canOpen && isDevEnvironment() && url.current.startsWith('vippsmt')) return;
      await links.open(url.current);
    } catch (error) {
      // Log only the name: the message can contain the payment's address, and anyone who has that could pay.
      const reason = error instanceof Error ? { name: error.name } : error;
      remoteLogger.error(LogSource.TAXI, 'Could not open Vipps app from Taxi', reason);
    }
  }, [offer.id, messageToCar]);
}
