import { type RefObject, useEffectEvent, useLayoutEffect, useMemo, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { colors } from '../../../components/colors';
import { Column } from '../../../components/layout/Column';
import { NEARLY_IN_SIGHT, usePages } from '../../../components/layout/usePages';
import { Dots } from '../../../components/motion/Dots';
import { SIZES } from '../../../components/SIZES';
import { Box } from '../../../design-system/Box';
import { isContractType, isTaxiTripType, isTicketType, isTripType } from '../../../travel/trips/itemKinds';
import { TransferTicketModal } from '../../../travel/trips/move-here/TransferTicketModal';
import { useTransferTicket } from '../../../travel/trips/move-here/useTransferTicket';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { useRenewableTrips } from '../../../travel/trips/trips-state/renewableTrips';
import { TicketOrPlaceholder } from './TicketOrPlaceholder';
import { HeaderBand } from './TicketPlaceholder';
import { validAndUpcomingTicketsFilter } from './ticketCardLifetime';
import { ticketCarouselTexts } from './ticketCarouselTexts';
import { useTripPlaceholder } from './useTripPlaceholder';

export const cardFrame = {
  marginHorizontal: SIZES.MD,
  marginBottom: SIZES.XS,
  paddingHorizontal: SIZES.MD,
  paddingVertical: SIZES.SM,
  borderRadius: 18,
  borderWidth: 1,
  borderColor: colors.blueGrey20,
};

/** Several trips can share one order id, and season tickets have no itinerary. */
function getKey(item: TicketListItem): string {
  if (isTripType(item)) return `${item.orderId} ${item.itinerary?.id ?? item.validations?.[0]?.ticketId}`;
  if (isTicketType(item)) return `ticket ${item.ticketId}`;
  if (isContractType(item)) return item.id;
  return isTaxiTripType(item) ? item.tripId : `placeholder ${item.timestamp}`;
}

/** The traveller's tickets side by side. Newly bought ones come first. */
export function HomeScreenTicketsContainer({ activeTicketsAndTrips }: { activeTicketsAndTrips: TicketListItem[] }) {
  const { width } = useWindowDimensions();
  const listRef = useRef<ScrollViewInstance>(null);
  const renewable = useRenewableTrips();
  const kept = useMemo(() => {
    const ended = renewable.state === 'hasValue' ? renewable.contents.trips : [];
    const active = new Set(activeTicketsAndTrips.map(getKey));
    const others = ended.filter((trip) => !active.has(getKey(trip)));
    return [...activeTicketsAndTrips, ...others].filter(validAndUpcomingTicketsFilter);
  }, [activeTicketsAndTrips, renewable]);
  const carousel = useTripPlaceholder(kept, listRef, width);
  const { updateTransferModal, ...move } = useTransferTicket();
  return (
    <>
      {carousel.activeTicketsAndPlaceholder.length > 0 ? (
        <TicketList {...carousel} {...move} listRef={listRef} />
      ) : null}
      {/* Outside the list, so that it can explain a failed move even when the last ticket is gone. */}
      <TransferTicketModal transferTicket={move.transferTicket} updateTransferModal={updateTransferModal} />
    </>
  );
}

interface TicketListProps
  extends ReturnType<typeof useTripPlaceholder>,
    Pick<ReturnType<typeof useTransferTicket>, 'transferTicket' | 'onTransferTicket'> {
  listRef: RefObject<ScrollViewInstance | null>;
}

/** One page for each ticket. */
function TicketList({
  activeTicketsAndPlaceholder: items,
  currentPlaceholder,
  transferTicket,
  onTransferTicket,
  listRef,
}: TicketListProps) {
  const { width } = useWindowDimensions();
  const { index: activeIndex, onScroll } = usePages(width, { ...NEARLY_IN_SIGHT, pager: listRef });
  const first = items[0] && getKey(items[0]);
  const stayAtStart = useEffectEvent(() => {
    if (activeIndex === 0) listRef.current?.scrollTo({ x: 0, animated: false });
  });
  // Browsers keep the old scroll position when a card is added in front, such as an ID ticket before the next journey.
  useLayoutEffect(stayAtStart, [first]);
  return (
    <Box>
      <HeaderBand />
      <ScrollView
        ref={listRef}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={onScroll}
        accessibilityHint={ticketCarouselTexts('your_tickets')}
        contentContainerStyle={{ alignItems: 'flex-start' }}
      >
        {items.map((item, index) => (
          <Box key={getKey(item)} width={width}>
            <Column>
              <TicketOrPlaceholder
                ticket={item}
                currentPlaceholder={currentPlaceholder}
                isVisible={index === Math.min(activeIndex, items.length - 1)}
                transferTicket={transferTicket}
                onTransferTicket={onTransferTicket}
                style={cardFrame}
              />
            </Column>
          </Box>
        ))}
      </ScrollView>
      {items.length > 1 ? <Dots activeIndex={activeIndex} dotCount={items.length} /> : null}
    </Box>
  );
}
