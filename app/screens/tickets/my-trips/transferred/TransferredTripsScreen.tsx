import { PageList } from '../../../../components/layout/PageList';
import { RefreshControl } from '../../../../components/layout/RefreshControl';
import { isError, isSuccess } from '../../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../../core/remoteData/useScreenData';
import { Box } from '../../../../design-system/Box';
import { NoTickets } from '../NoTickets';
import { fetchTransferredTrips } from './fetchTransferredTrips';
import { TransferredZoneTicket } from './TransferredZoneTicket';

/** Tickets that the traveller sent and others accepted. */
export function TransferredTripsScreen() {
  const [request, reload] = useScreenData(fetchTransferredTrips);
  const state = isError(request) ? 'hasError' : isSuccess(request) ? 'hasValue' : 'loading';
  return (
    <Box flex={1} backgroundColor="lightGrey">
      <PageList
        data={isSuccess(request) ? request.body : []}
        keyExtractor={({ orderId }, index) => `${orderId}${index}`}
        renderItem={({ item }) => <TransferredZoneTicket trip={item} />}
        refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<NoTickets state={state} onRetry={reload} />}
        contentContainerStyle={{ paddingTop: 18 }}
      />
    </Box>
  );
}
