import { FlatList } from 'react-native';
import { RefreshControl } from '../../../../components/layout/RefreshControl';
import { isLoading, isSuccess } from '../../../../core/remoteData/FetchRequestState';
import { useFetchRequest } from '../../../../core/remoteData/useFetchRequest';
import { Box } from '../../../../design-system/Box';
import { ContentLoader } from '../../../../design-system/ContentLoader';
import { fetchTransferredTrips } from '../../../../travel/trips/api/fetchTransferredTrips';
import { EmptyList } from '../EmptyList';
import { TransferredZoneTicket } from './TransferredZoneTicket';

/** The tickets that others have taken over. */
export function TransferredTripsScreen() {
  const [request, reload] = useFetchRequest(fetchTransferredTrips);
  return (
    <Box flex={1} backgroundColor="lightGrey">
      <FlatList
        data={isSuccess(request) ? request.body : []}
        keyExtractor={({ orderId }, index) => `${orderId}${index}`}
        renderItem={({ item }) => <TransferredZoneTicket trip={item} />}
        refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={isLoading(request) ? <ContentLoader margin={4} /> : <EmptyList />}
        contentContainerStyle={{ paddingVertical: 18 }}
      />
    </Box>
  );
}
