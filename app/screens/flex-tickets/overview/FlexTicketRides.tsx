import type { ReactNode } from 'react';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { isError, isLoading, isSuccess } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { useUserId } from '../../../core/session/userIdAtom';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { ColorInlineLoader } from '../../../design-system/InlineLoaders';
import { Text } from '../../../design-system/Text';
import type { FlexTicket, FlexTicketRide } from '../../../travel/flex-tickets/FlexTicket';
import { getCompletedFlexTicketRides, getUpcomingFlexTicketRides } from '../../../travel/flex-tickets/flexTicketApi';
import { flexTicketOverviewTexts as text } from './flexTicketOverviewTexts';
import { NextRide, RideExpandable } from './RideInfo';

interface RidesProps {
  fetchRides: (userId: string | null, flexTicketId: string) => Promise<FlexTicketRide[]>;
  flexTicket: FlexTicket;
  errorText: string;
  emptyText: string;
  children: (first: FlexTicketRide, others: FlexTicketRide[]) => ReactNode;
}

function Rides({ fetchRides, flexTicket, errorText, emptyText, children }: RidesProps) {
  const userId = useUserId();
  // Live, because a ride may be booked while the app is in the background.
  const [request, load] = useScreenData(
    () => fetchRides(userId, flexTicket.id),
    [userId, flexTicket.numberOfRidesUsed],
    { isLive: true },
  );

  if (isError(request)) return <LoadFailure message={errorText} onRetry={load} />;
  if (isLoading(request)) return <ColorInlineLoader height={40} />;
  if (!isSuccess(request)) return null;
  const [first, ...others] = request.body;
  return first ? children(first, others) : <Text variant="sm">{emptyText}</Text>;
}

export const UpcomingRides = ({ flexTicket }: { flexTicket: FlexTicket }) => (
  <Rides
    fetchRides={getUpcomingFlexTicketRides}
    flexTicket={flexTicket}
    errorText={text('fetch_upcoming_error')}
    emptyText={text('no_upcoming')}
  >
    {(next, others) => (
      <Box gap={2}>
        <NextRide flexTicketRide={next} />
        {others.length > 0 ? (
          <Heading variant="sm" fontWeight="bold" marginTop={1}>
            {text('upcoming_rides')}
          </Heading>
        ) : null}
        <RideList rides={others} />
      </Box>
    )}
  </Rides>
);

export const CompletedRides = ({ flexTicket }: { flexTicket: FlexTicket }) => (
  <Rides
    fetchRides={getCompletedFlexTicketRides}
    flexTicket={flexTicket}
    errorText={text('fetch_completed_error')}
    emptyText={text('no_completed')}
  >
    {(first, others) => (
      <Box gap={2}>
        <RideList rides={[first, ...others]} />
      </Box>
    )}
  </Rides>
);

const RideList = ({ rides }: { rides: FlexTicketRide[] }) =>
  rides.map((ride, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two travellers can take the same train
    <RideExpandable key={index} flexTicketRide={ride} />
  ));
