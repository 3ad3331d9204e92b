import type { StyleProp, ViewStyle } from 'react-native';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import type { TaxiTrip } from '../../../travel/taxi/taxiTrip';
import { TaxiTripTicket } from '../../tickets/my-trips/cards/TaxiTripTicket';

const events = createAnalyticsEvents('HOME_SCREEN_TICKET_PRESSED');

export const TaxiTicket = (card: { trip: TaxiTrip; style: StyleProp<ViewStyle> }) => (
  <TaxiTripTicket {...card} onOpened={() => events.HOME_SCREEN_TICKET_PRESSED({ type: 'TaxiTicket' })} />
);
