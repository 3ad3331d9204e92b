import { useEffect, useEffectEvent, useState } from 'react';
import { Page } from '../../components/layout/Page';
import { SpokenTitle } from '../../components/layout/SpokenTitle';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { ContentLoader } from '../../design-system/ContentLoader';
import type { Trip } from '../../travel/trips/trip';
import { seasonTicketPurchaseTexts as text } from '../period-purchase/seasonTicketPurchaseTexts';
import { getRenewedSeasonTicket } from './getRenewedSeasonTicket';

const events = createAnalyticsEvents('SEASON_TICKET_RENEWAL_VIA_PUSH');

/** A push message leads here, and on to the order of the next season ticket. */
export function LoadingRenewSeasonTicketScreen() {
  const navigation = useNavigation();
  const { trip } = useRouteParams<{ trip: Trip }>();
  const [isOver, setIsOver] = useState(false);
  const order = useEffectEvent(() => {
    getRenewedSeasonTicket(trip ?? { latestValidTo: '' }, navigation).then(() => setIsOver(true));
    events.SEASON_TICKET_RENEWAL_VIA_PUSH();
  });
  // One message makes one order.
  useEffect(() => order(), []);
  return (
    <Page isTopmost justifyContent="center">
      <SpokenTitle>{text('creating_order')}</SpokenTitle>
      {isOver ? null : <ContentLoader>{text('creating_order')}</ContentLoader>}
    </Page>
  );
}
