import { type ReactElement, type Ref, useCallback } from 'react';
import type { FlatList, FlatListProps, StyleProp, ViewStyle } from 'react-native';
import { PageList } from '../../../components/layout/PageList';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { isContractType, isTaxiTripType, isTicketType, isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { myTripsScreenTexts } from '../myTripsScreenTexts';
import type { ListCardProps } from './cards/ListCardProps';
import { TicketItem } from './cards/TicketItem';
import { TripItem } from './cards/TripItem';
import { NoTickets } from './NoTickets';
import { ticketListKeyExtractor } from './ticketListKeyExtractor';

/** Props of each list on the screen. */
export interface ListProps {
  /** Style of each card. */
  itemStyle: StyleProp<ViewStyle>;
}

interface TripsListProps
  extends ListProps,
    Pick<ListCardProps, 'status' | 'onTransferTicket'>,
    Pick<FlatListProps<TicketListItem>, 'onScroll' | 'initialNumToRender'> {
  items: TicketListItem[];
  /** When the list last received trips; undefined until the first time. */
  lastUpdated: string | undefined;
  /** State of the trips request. A failure is shown only if trips have never been loaded. */
  state: 'loading' | 'hasValue' | 'hasError';
  isRefreshing: boolean;
  onRefresh: () => void;
  /** Shown between the cards and the time of the last update. */
  footer?: ReactElement | undefined;
  ref?: Ref<FlatList<TicketListItem>>;
}

/** A list of ticket cards with pull-to-refresh. */
export function TripsList({
  items,
  status,
  onTransferTicket,
  itemStyle,
  lastUpdated,
  state,
  isRefreshing,
  onRefresh,
  footer,
  ...list
}: TripsListProps) {
  const renderItem = useCallback(
    ({ item }: { item: TicketListItem }) => {
      const card = { status, onTransferTicket, style: itemStyle };
      if (isTicketType(item)) return <TicketItem {...card} ticket={item} />;
      return isTripType(item) || isTaxiTripType(item) || isContractType(item) ? (
        <TripItem {...card} trip={item} />
      ) : null;
    },
    [status, onTransferTicket, itemStyle],
  );
  return (
    <PageList
      {...list}
      data={items}
      extraData={useRerenderEvery(30_000)}
      keyExtractor={ticketListKeyExtractor}
      renderItem={renderItem}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={<TickerMessageForDestination destination="tickets" containerStyle={{ marginBottom: 24 }} />}
      ListEmptyComponent={
        <NoTickets
          isActiveList={status === 'ACTIVE'}
          state={lastUpdated === undefined && state === 'hasValue' ? 'loading' : state}
          onRetry={onRefresh}
        />
      }
      ListFooterComponent={
        <>
          {items.length > 0 && lastUpdated === undefined && state !== 'hasValue' ? (
            <NoTickets others={items} state={state} onRetry={onRefresh} />
          ) : null}
          <Box paddingHorizontal={3} gap={3} alignItems="center">
            {footer}
            {lastUpdated === undefined ? null : (
              <Text variant="xs" textAlign="center">{`${myTripsScreenTexts('last_updated')} ${lastUpdated}`}</Text>
            )}
          </Box>
        </>
      }
      contentContainerStyle={{ paddingTop: 18, paddingBottom: 96 }}
    />
  );
}
