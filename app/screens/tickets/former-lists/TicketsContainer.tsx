/*
 * Shows a list of tickets with pull to refresh, a message above, a footer below and the two
 * dialogs that a row can open. The parent owns the tickets and the loading flags; this component
 * only remembers which ticket was last chosen for inspection and which for moving. A row reports a
 * press through renderItem, which stores the ticket and opens the matching dialog. The dialogs
 * live outside the list, so one of each serves all rows.
 */
import { useCallback, useState } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { PageList } from '../../../components/layout/PageList';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import type { Ticket as OlderTicket } from '../../../travel/trips/olderTicket';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { OlderTicketSheet } from '../../inspection/older-ticket/OlderTicketSheet';
import { NoTickets } from '../my-trips/NoTickets';
import type { TripStatus } from '../my-trips/TripStatus';
import { ticketListKeyExtractor } from '../my-trips/ticketListKeyExtractor';
import { myTripsScreenTexts } from '../myTripsScreenTexts';
import { Footer } from './Footer';
import { ListedTicket } from './ListedTicket';
import { TransferTripModal } from './TransferTripModal';

interface TicketsContainerProps {
  trips: TicketListItem[];
  /**
   * Passed on to each row, and it also shapes the footer: COMPLETED allows the button for more
   * trips, ACTIVE gives the navigation buttons.
   */
  tripsStatus: TripStatus;
  /** Empty until the first refresh. */
  latestRefreshDateTime: string;
  /**
   * Drives the refresh spinner, the state of an empty list and the spinner on the button for more
   * trips.
   */
  isLoading?: boolean;
  /** Whether loading failed. An empty list then doesn't mean "no tickets". */
  hasFailed?: boolean;
  /**
   * Used both for pulling the list down and for the retry in an empty list.
   */
  onRefreshTripsList: () => void;
  /**
   * The button for more trips needs this callback, showFetchMoreButton and the status COMPLETED;
   * if one is missing it isn't shown.
   */
  fetchMoreTrips?: () => void;
  showFetchMoreButton?: boolean;
}

/** The former layout's list, for tickets of one status. */
export function TicketsContainer({
  trips,
  tripsStatus,
  latestRefreshDateTime,
  isLoading = false,
  hasFailed = false,
  onRefreshTripsList,
  fetchMoreTrips,
  showFetchMoreButton = false,
}: TicketsContainerProps) {
  // Stays set after the dialog closes, since visibility is kept apart in the disclosure. The
  // dialog is keyed by order id, so choosing another trip starts it afresh, while reopening the
  // same trip keeps its state.
  const [moved, setMoved] = useState<Trip>();
  const move = useDisclosure();
  // Taken out of the object so that renderItem can depend on the function alone and not on an
  // object that also carries isOpen.
  const { onOpen: openMove } = move;
  // Undefined until a ticket is inspected. The sheet is rendered even then and has to accept that.
  const [inspected, setInspected] = useState<OlderTicket>();
  const inspection = useDisclosure();
  const { onOpen } = inspection;
  // Kept stable between renders so that the list isn't handed a new row function each time.
  const renderItem = useCallback(
    ({ item, index }: { item: TicketListItem; index: number }) => {
      // Both updates belong to one press and React applies them together, so the sheet doesn't
      // open with the previous ticket.
      const inspect = (ticket: OlderTicket) => {
        setInspected(ticket);
        onOpen();
      };
      const moveHere = (trip: Trip) => {
        setMoved(trip);
        openMove();
      };
      return <ListedTicket item={item} index={index} status={tripsStatus} onInspect={inspect} onMoveHere={moveHere} />;
    },
    [tripsStatus, onOpen, openMove],
  );
  // The order matters. Failure wins over loading, and an empty refresh time counts as loading even
  // when isLoading is false. Before the first answer, with isLoading false and a time of '', the
  // result is 'loading', so the list doesn't claim that there are no tickets.
  const state = hasFailed ? 'hasError' : isLoading || !latestRefreshDateTime ? 'loading' : 'hasValue';
  // The value passed as extraData is what makes rows render again every 30 seconds while data and
  // renderItem stay the same. The refresh control spins only when there are trips to show; an
  // empty list shows its loading state in NoTickets instead.
  return (
    <Box flex={1} backgroundColor="lightGrey">
      <PageList
        data={trips}
        extraData={useRerenderEvery(30_000)}
        keyExtractor={ticketListKeyExtractor}
        renderItem={renderItem}
        refreshControl={<RefreshControl refreshing={isLoading && trips.length > 0} onRefresh={onRefreshTripsList} />}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <TickerMessageForDestination destination="tickets" containerStyle={{ marginBottom: 24 }} />
        }
        ListEmptyComponent={<NoTickets isActiveList state={state} onRetry={onRefreshTripsList} />}
        ListFooterComponent={
          <Box gap={3}>
            {tripsStatus === 'COMPLETED' && showFetchMoreButton && fetchMoreTrips ? (
              <Button variant="secondary" size="lg" isLoading={isLoading} onPress={fetchMoreTrips} marginHorizontal={3}>
                {myTripsScreenTexts('fetch_more_completed_trips')}
              </Button>
            ) : null}
            <Footer updated={latestRefreshDateTime} showNavigationButtons={tripsStatus === 'ACTIVE'} />
          </Box>
        }
        contentContainerStyle={{ paddingVertical: 24 }}
      />
      <OlderTicketSheet ticket={inspected} isVisible={inspection.isOpen} onClose={inspection.onClose} />
      {moved ? (
        <TransferTripModal
          key={moved.orderId}
          orderId={moved.orderId}
          isTrip
          isVisible={move.isOpen}
          onClose={move.onClose}
          refreshOrigin={forceReloadActiveTrips}
        />
      ) : null}
    </Box>
  );
}
