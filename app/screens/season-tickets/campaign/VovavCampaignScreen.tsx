import moment, { type Moment } from 'moment-timezone';
import { useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useLoginState } from '../../../core/session/loginState';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { StaticAlert } from '../../../design-system/StaticAlert';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { orderTexts } from '../../../travel/orders/orderTexts';
import { SeasonPassengerType } from '../../../travel/period-products/seasonTicketProducts';
import { seasonTicketPurchaseTexts } from '../../period-purchase/seasonTicketPurchaseTexts';
import { describeProduct } from '../../repeat-purchase/describeProduct';
import { OrderPage } from '../../repeat-purchase/OrderPage';
import { CampaignOrderSummary } from './CampaignOrderSummary';
import { findCampaignProducts, orderCampaignProduct } from './findCampaignProducts';
import { OrderFailure } from './OrderFailure';
import { seasonTicketCampaignTexts as text } from './seasonTicketCampaignTexts';
import { useOrder } from './useOrder';

const events = createAnalyticsEvents('TO_PAYMENT_BUTTON');

async function orderAgain(passengerType: string, start: Moment): Promise<BookingDetails> {
  const order = await orderCampaignProduct(await findCampaignProducts(start), passengerType, start);
  if (!order) throw new Error('The ticket is no longer sold');
  return order;
}

/** Sells Vovav's 30-day ticket for its first zone at a reduced price. */
export function VovavCampaignScreen() {
  const [{ isLoggedIn }] = useLoginState();
  const [startTime, setStartTime] = useState(() => moment());
  const [passengerType, setPassengerType] = useState<string>(SeasonPassengerType.ADULT);
  const { orderLoadable, availablePassengers, isUnanswered, tryAgain } = useOrder(startTime, passengerType);
  /** Stays while a new order is being made, because its payment may be running. */
  const [order, setOrder] = useState<BookingDetails>();
  if (orderLoadable.state === 'hasValue' && orderLoadable.contents !== order) setOrder(orderLoadable.contents);

  const choice = {
    onDatetimeChanged: setStartTime,
    availablePassengers,
    onPassengerTypeSelected: setPassengerType,
    selectedPassengerType: passengerType,
  };
  const failure =
    orderLoadable.state === 'hasError' ? (
      <OrderFailure
        {...choice}
        message={isUnanswered ? orderTexts('create_order') : String(orderLoadable.contents)}
        startTime={startTime}
        onTryAgain={tryAgain}
      />
    ) : undefined;
  if (!order) {
    return (
      <Box flex={1} backgroundColor="cloudy">
        {failure ?? (
          <ContentLoader flex={1} justifyContent="center">
            {seasonTicketPurchaseTexts('creating_order')}
          </ContentLoader>
        )}
      </Box>
    );
  }
  return (
    <OrderPage
      order={order}
      isLoading={orderLoadable.state === 'loading'}
      failure={failure}
      createOrder={(start) => orderAgain(passengerType, start)}
      onToPayment={() => events.TO_PAYMENT_BUTTON({ openedFrom: 'vovav-campaign' })}
      renderSummary={(product) => (
        <>
          <CampaignOrderSummary
            {...describeProduct(product)}
            {...choice}
            productDescription={product.description ?? ''}
          />
          {isLoggedIn ? null : <StaticAlert variant="info">{text('login_to_fetch_product')}</StaticAlert>}
        </>
      )}
    />
  );
}
