import moment from 'moment-timezone';
import { useMemo, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { colors } from '../../../components/colors';
import { Dots } from '../../../components/Dots';
import { SIZES } from '../../../components/SIZES';
import { Box } from '../../../design-system/Box';
import { useTripPlaceholder } from '../../tickets/after-purchase/useTripPlaceholder';
import { ticketCardTexts } from '../../tickets/card-parts/ticketCardTexts';
import { isTripPlaceholder, isTripSeasonTicket, isTripType } from '../../tickets/model/itemKinds';
import type { TicketListItem } from '../../tickets/model/ticketListItem';
import type { Trip } from '../../tickets/model/trip';
import { isExpiredMoreThan2HoursAgo, isTripExpiredMoreThan7DaysAgo } from '../../tickets/model/tripTimes';
import { Ticket } from './Ticket';
import { TicketPlaceholder } from './TicketPlaceholder';

const cardFrame = {
  marginHorizontal: SIZES.MD,
  marginBottom: SIZES.XS,
  paddingHorizontal: SIZES.MD,
  paddingVertical: SIZES.SM,
  borderRadius: 18,
  borderWidth: 1,
  borderColor: colors.blueGrey20,
};

const isSeasonTrip30or365 = (trip: Trip) =>
  isTripSeasonTicket(trip) && moment(trip.latestValidTo).diff(moment(trip.earliestValidFrom), 'days') >= 29;

/** Which tickets still have a card: a season ticket stays for a week after its end, to be renewed. */
export const validAndUpcomingTicketsFilter = (trip: Trip): boolean =>
  isSeasonTrip30or365(trip)
    ? !isTripExpiredMoreThan7DaysAgo(trip)
    : !isExpiredMoreThan2HoursAgo(moment(trip.latestValidTo));

/** The traveller's tickets side by side, the one that was just bought in front. */
export function HomeScreenTicketsContainer({ activeTicketsAndTrips }: { activeTicketsAndTrips: TicketListItem[] }) {
  const { width } = useWindowDimensions();
  const list = useRef<ScrollViewInstance>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  const kept = useMemo(
    () => activeTicketsAndTrips.filter((item) => isTripType(item) && validAndUpcomingTicketsFilter(item)),
    [activeTicketsAndTrips],
  );
  const { activeTicketsAndPlaceholder: items } = useTripPlaceholder(kept, list, width);
  if (items.length === 0) return null;
  return (
    <Box>
      <Box position="absolute" top={0} left={0} right={0} height={72} backgroundColor="seaMist" />
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setActiveIndex(Math.round(nativeEvent.contentOffset.x / width))}
        accessibilityHint={ticketCardTexts('your_tickets')}
        contentContainerStyle={{ alignItems: 'flex-start' }}
      >
        {items.map((item) => (
          <Box key={isTripType(item) ? `${item.orderId} ${item.itinerary?.id}` : item.type} width={width}>
            {isTripPlaceholder(item) ? <TicketPlaceholder style={cardFrame} /> : null}
            {isTripType(item) ? <Ticket ticket={item} style={cardFrame} /> : null}
          </Box>
        ))}
      </ScrollView>
      {items.length > 1 ? <Dots activeIndex={activeIndex} dotCount={items.length} /> : null}
    </Box>
  );
}
