import type { Moment } from 'moment-timezone';
import { GreyLine } from '../../../components/layout/GreyLine';
import { Page } from '../../../components/layout/Page';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Link } from '../../../design-system/Link';
import type { TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { MessageToCar } from '../confirmation/MessageToCar';
import { TaxiFullScreenModalBasic } from '../parts/TaxiFullScreenModalBasic';
import { AddressComponent } from '../summary/AddressComponent';
import { PriceRow } from '../summary/PriceRow';
import { SummaryHeader } from '../summary/SummaryHeader';
import { taxiTexts } from '../taxiTexts';
import { taxiPaymentTexts } from './taxiPaymentTexts';

const events = createAnalyticsEvents('TAXI_OPEN_TAVO_BOOKING_CONDITIONS');

interface SummaryModalProps {
  isVisible: boolean;
  onClose: () => void;
  route: TaxiRoute;
  offer: TaxiOffer;
  messageToCar: string | undefined;
  pickUpTime: Moment;
  bookingNumber?: string | undefined;
}

export function SummaryModal(props: SummaryModalProps) {
  const { isVisible, onClose, route, offer, messageToCar, pickUpTime, bookingNumber } = props;
  const amount = String(offer.amount);
  return (
    <TaxiFullScreenModalBasic isVisible={isVisible} buttonType="none">
      <AppHeader colorScheme="light" onGoBack={onClose}>
        <AppHeaderTitle variant="sm" colorScheme="light" heading={taxiTexts('travel_details')} />
      </AppHeader>
      <Page padding={3} paddingVertical={4} gap={3}>
        <SummaryHeader route={route} />
        <AddressComponent
          pickUpTime={pickUpTime}
          companyName={offer.companyDetails.name}
          bookingNumber={bookingNumber}
        />
        {messageToCar ? <MessageToCar messageToCar={messageToCar} /> : null}
        <GreyLine />
        <PriceRow
          label={taxiTexts('max_price')}
          amount={taxiTexts('price_confirmation_screen')(amount)}
          accessibilityLabel={taxiTexts('price_offer_list_accessible')(amount)}
          note={taxiTexts('amount_is_reserved')}
        />
        <GreyLine />
        <Link
          variant="secondary"
          size="sm"
          isExternal
          href={taxiTexts('bookingConditionLink')}
          accessibilityLabel={taxiPaymentTexts('success_vipps_payment_body_terms_and_conditions')}
          onPress={events.TAXI_OPEN_TAVO_BOOKING_CONDITIONS}
        >
          {taxiPaymentTexts('success_vipps_payment_body_terms_and_conditions')}
        </Link>
      </Page>
    </TaxiFullScreenModalBasic>
  );
}
