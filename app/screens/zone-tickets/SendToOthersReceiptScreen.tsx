import { useSetAtom } from 'jotai';
import { useCallback, useEffect } from 'react';
import { Vibration } from 'react-native';
import { RetryButton } from '../../components/buttons/RetryButton';
import { errorTxt } from '../../components/dialogs/alertTexts';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { NavigationTopBar } from '../../components/layout/NavigationTopBar';
import { Page } from '../../components/layout/Page';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { StaticMessageBox } from '../../components/messages/StaticMessageBox';
import { useBackHandler, useNoSwipeBack } from '../../core/navigation/backHandling';
import { openTab } from '../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { Button } from '../../design-system/Button';
import { Text } from '../../design-system/Text';
import { shareText } from '../../platform/shareText';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { useAddExpressPurchaseZoneTicketOnReceiptScreen } from '../../travel/recent-purchases/expressPurchaseZoneTickets';
import { reloadAfterPurchase } from '../../travel/trips/after-purchase/reloadAfterPurchase';
import { showPaidOrderAtHome } from '../../travel/trips/after-purchase/showPaidOrderAtHome';
import { myTripsTexts } from '../../travel/trips/myTripsTexts';
import { getSendToOthersShareOptions } from '../tickets/send/getSendToOthersShareOptions';
import { sendTicketTexts } from '../tickets/send/sendTicketTexts';
import { SentZoneTicketSummary } from './SentZoneTicketSummary';
import { useIssuedTicket } from './useIssuedTicket';
import { zoneTicketTexts as text } from './zoneTicketTexts';

const VIBRATION = 200;

/** The last step when buying for somebody else: the ticket is sent as a link. */
export function SendToOthersReceiptScreen() {
  const { bookingDetails } = useRouteParams<{ bookingDetails: BookingDetails }>();
  return bookingDetails ? <Receipt bookingDetails={bookingDetails} /> : null;
}

function Receipt({ bookingDetails }: { bookingDetails: BookingDetails }) {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const { code, isThere, failure, lookAgain } = useIssuedTicket(bookingDetails.id);
  useAddExpressPurchaseZoneTicketOnReceiptScreen(bookingDetails);
  useEffect(() => Vibration.vibrate(VIBRATION), []);
  // The purchase is over: there is no way back into it.
  useBackHandler(useCallback(() => true, []));
  useNoSwipeBack();

  const goHome = () => {
    if (isThere) reloadAfterPurchase();
    else showPaidOrderAtHome(bookingDetails.id);
    openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
  };
  const send = async () => {
    if (!code) return;
    try {
      const result = await shareText(getSendToOthersShareOptions(code).message);
      if (result === 'copied') setSnackbar({ variant: 'success', text: myTripsTexts('message_copied') });
      goHome();
    } catch (error) {
      showAlert({ defaultText: errorTxt('something_went_wrong'), error });
    }
  };
  return (
    <Page
      padding={3}
      gap={3}
      header={<NavigationTopBar title={text('send_to_others')} hideBackButton onClose={goHome} />}
    >
      {failure ? (
        <StaticMessageBox type="IMPORTANT_MESSAGE" markdown={failure} accessibilityLiveRegion="assertive" />
      ) : null}
      <SentZoneTicketSummary bookingDetails={bookingDetails} />
      {code ? <Text variant="sm">{`${text('reference_code')}: ${code}`}</Text> : null}
      {failure ? (
        <RetryButton onRetry={lookAgain} />
      ) : (
        <>
          {isThere ? null : (
            <Text variant="sm" accessibilityLiveRegion="polite">
              {text('ticket_on_its_way')}
            </Text>
          )}
          <Button variant="primary" size="md" isLoading={!isThere} onPress={send}>
            {sendTicketTexts('send_ticket')}
          </Button>
        </>
      )}
    </Page>
  );
}
