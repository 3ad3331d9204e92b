import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../../components/colors';
import { Column } from '../../../components/layout/Column';
import { EllipseBackground } from '../../../components/layout/EllipseBackground';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { useLoadFlexTickets } from '../../../travel/flex-tickets/activeFlexTickets';
import {
  currentFlexTicketSelector,
  isCurrentFlexTicketLoadingAtom,
} from '../../../travel/flex-tickets/currentFlexTicket';
import { FlexTicketCard } from '../card/FlexTicketCard';
import { flexRideReceiptTexts as text } from './flexRideReceiptTexts';

/** The ticket with one ride less. */
function UsedFlexTicket() {
  const load = useLoadFlexTickets(true);
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => {
    load();
    setIsAsked(true);
  }, [load]);
  const isLoading = useAtomValue(isCurrentFlexTicketLoadingAtom);
  const flexTicket = useAtomValue(currentFlexTicketSelector);
  if (!isAsked || isLoading) return <ContentLoader />;
  return flexTicket ? <FlexTicketCard flexTicket={flexTicket} /> : null;
}

export function FlexRideInfo() {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <Box style={{ paddingTop: top, backgroundColor: colors.lightGreen20 }}>
        <Column padding={3} gap={2}>
          <Heading isScreenTitle variant="lg" fontWeight="bold" textAlign="center">
            {text('enjoy_journey')}
          </Heading>
          <Text variant="sm" textAlign="center">
            {text('ticket_on_home_screen')}
          </Text>
          <UsedFlexTicket />
        </Column>
      </Box>
      <EllipseBackground color={colors.lightGreen20} />
    </>
  );
}
