import { useIsFocused } from '@react-navigation/native';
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

/** Opened by a push message. Orders the next season ticket and leads to it. */
export function LoadingRenewSeasonTicketScreen() {
  const navigation = useNavigation();
  const { trip } = useRouteParams<{ trip: Trip }>();
  const isFocused = useIsFocused();
  const [phase, setPhase] = useState<'new' | 'ordering' | 'failed'>('new');
  const order = useEffectEvent(async () => {
    if (phase !== 'new') return;
    setPhase('ordering');
    await getRenewedSeasonTicket(trip ?? { latestValidTo: '' }, navigation);
    // If the traveller has opened another message meanwhile, the order is made when they come back.
    setPhase(navigation.isFocused() ? 'failed' : 'new');
  });
  useEffect(() => {
    if (isFocused) void order();
  }, [isFocused]);
  useEffect(() => void events.SEASON_TICKET_RENEWAL_VIA_PUSH(), []);
  return (
    <Page isTopmost justifyContent="center">
      <SpokenTitle>{text('creating_order')}</SpokenTitle>
      {phase === 'failed' ? null : <ContentLoader>{text('creating_order')}</ContentLoader>}
    </Page>
  );
}
