import { useIsFocused } from '@react-navigation/native';
import type { Moment } from 'moment-timezone';
import { useEffect, useEffectEvent, useState } from 'react';
import { NavigationTopBar } from '../../../components/layout/NavigationTopBar';
import { Page } from '../../../components/layout/Page';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useUserProfile } from '../../../core/session/loginState';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import type { TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { useEstimatedTravelTime } from '../addresses/useEstimatedTravelTime';
import { getEstimatedArrivalTime } from '../order/estimatedTimes';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { OfferExpiredDialogBox } from '../parts/OfferExpiredDialogBox';
import { OkDialog } from '../parts/OkDialog';
import { EarlierOrderDialog } from '../payment/EarlierOrderDialog';
import { AddressComponent } from '../summary/AddressComponent';
import { PrebookedContent } from '../summary/PaymentComponent';
import { SummaryHeader } from '../summary/SummaryHeader';
import { taxiTexts } from '../taxiTexts';
import { CloseModal } from './CloseModal';
import { MessageToCar } from './MessageToCar';
import { MessageToCarDialog } from './MessageToCarDialog';
import { PhoneNumberMissingModal } from './PhoneNumberMissingModal';
import { TaxiAdditionalNeedsInfoContainer } from './TaxiAdditionalNeedsInfoContainer';
import { TaxiAdminMessage } from './TaxiAdminMessage';
import { TaxiDeclarationText } from './TaxiDeclarationText';
import { taxiConfirmationTexts } from './taxiConfirmationTexts';
import { useStartPayment } from './useStartPayment';

interface ConfirmationParams {
  route: TaxiRoute;
  offer: TaxiOffer;
  /** The pickup time that the price is for. */
  pickUpTime: Moment;
}

/** Summary of the order, with the button to pay. */
export function TaxiConfirmationScreen() {
  const { route, offer, pickUpTime } = useRouteParams<ConfirmationParams>();
  return route && offer && pickUpTime ? <Confirmation route={route} offer={offer} pickUpTime={pickUpTime} /> : null;
}

function Confirmation(order: ConfirmationParams) {
  const navigation = useNavigation();
  const { resetState } = useTaxiContext();
  const [isLeaving, setIsLeaving] = useState(false);
  const payment = useStartPayment(order);
  const leave = () => {
    setIsLeaving(false);
    resetState();
    navigationToPreviousStack(navigation);
  };
  return (
    <>
      <Page
        isBusy={payment.isBusy}
        padding={3}
        gap={3}
        header={<NavigationTopBar title={taxiTexts('order_taxi')} onClose={() => setIsLeaving(true)} />}
        footer={
          <Button variant="primary" size="lg" isLoading={payment.isBusy} onPress={payment.pay}>
            {taxiConfirmationTexts('pay_with_vipps')}
          </Button>
        }
      >
        <OrderSummary {...order} />
        <TaxiDeclarationText />
      </Page>
      <ObstacleDialogs {...payment} />
      <EarlierOrderDialog {...payment} />
      <CloseModal isVisible={isLeaving} onPressButton={leave} onPressCloseModal={() => setIsLeaving(false)} />
    </>
  );
}

function OrderSummary({ route, offer, pickUpTime }: ConfirmationParams) {
  const { messageToCar, setMessageToCar } = useTaxiContext();
  const [isMessageShown, setIsMessageShown] = useState(false);
  const [areNeedsShown, setAreNeedsShown] = useState(false);
  const seconds = useEstimatedTravelTime(route.from, route.to);
  const { name, phoneNumber, email } = offer.companyDetails;
  return (
    <>
      <SummaryHeader route={route} />
      <AddressComponent
        pickUpTime={pickUpTime}
        companyName={name}
        estimatedTravelTimeString={getEstimatedArrivalTime(pickUpTime, true, seconds)}
      />
      {offer.message ? <TaxiAdminMessage taxiMessage={offer.message} /> : null}
      {messageToCar ? <MessageToCar messageToCar={messageToCar} setShowMessageToCarModal={setIsMessageShown} /> : null}
      <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap={2}>
        <MessageToCarDialog
          savedMessageToCar={messageToCar}
          saveMessageToCar={setMessageToCar}
          showMessageToCarModal={isMessageShown}
          setShowMessageToCarModal={setIsMessageShown}
        />
        <TaxiAdditionalNeedsInfoContainer
          showAdditionalNeedsModal={areNeedsShown}
          setShowAdditionalNeedsModal={setAreNeedsShown}
          companyName={name}
          phonenumber={phoneNumber}
          email={email}
        />
      </Box>
      <PrebookedContent priceInOre={offer.amount * 100} />
    </>
  );
}

/** One dialog for each reason why the payment couldn't start. */
function ObstacleDialogs({ obstacle, clearObstacle }: ReturnType<typeof useStartPayment>) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [, updateUserProfile] = useUserProfile();
  const isShown = (one: typeof obstacle) => isFocused && obstacle === one;
  // The obstacle may be gone when the traveller returns from another screen.
  const forget = useEffectEvent(clearObstacle);
  useEffect(() => {
    if (!isFocused) forget();
  }, [isFocused]);
  return (
    <>
      <OfferExpiredDialogBox
        isVisible={isShown('expired')}
        onPress={() => {
          clearObstacle();
          navigation.navigate(TaxiStackRoute.TAXI_OFFERS_SCREEN, { renewal: Date.now() }, { pop: true });
        }}
      />
      <OkDialog
        isVisible={isShown('not-started')}
        header={taxiConfirmationTexts('init_payment_error_header')}
        text={taxiConfirmationTexts('init_payment_error_body')}
        onPress={clearObstacle}
      />
      <OkDialog
        isVisible={isShown('no-answer')}
        header={taxiConfirmationTexts('start_unclear')}
        text={taxiConfirmationTexts('init_payment_error_body')}
        onPress={clearObstacle}
      />
      <PhoneNumberMissingModal
        isVisible={isShown('phone-number')}
        onClose={clearObstacle}
        updateUserProfile={updateUserProfile}
      />
    </>
  );
}
