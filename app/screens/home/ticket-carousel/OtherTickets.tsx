import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { isContractExpired } from '../../../travel/trips/id-tickets/contractRules';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import type { TaxiTrip } from '../../../travel/trips/ticketListItem';
import { TaxiTripTicket } from '../../tickets/my-trips/cards/TaxiTripTicket';
import { ZoneContract } from '../../tickets/my-trips/cards/ZoneContract';

const events = createAnalyticsEvents('HOME_SCREEN_TICKET_PRESSED');

interface CardStyle {
  style: StyleProp<ViewStyle>;
}

export function ContractCard({ contract, style }: CardStyle & { contract: IdTicketContract }) {
  useRedraw(30_000);
  const backgroundColor = isContractExpired(contract) ? colors.blueGrey10 : colors.white;
  return <ZoneContract contract={contract} style={[style, { backgroundColor }]} />;
}

export const TaxiTicket = ({ trip, style }: CardStyle & { trip: TaxiTrip }) => (
  <TaxiTripTicket
    trip={trip}
    style={style}
    onOpened={() => events.HOME_SCREEN_TICKET_PRESSED({ type: 'TaxiTicket' })}
  />
);
