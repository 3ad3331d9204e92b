import moment from 'moment-timezone';
import { useLayoutEffect } from 'react';
import { Column } from '../../../components/layout/Column';
import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { Expandable } from '../../../design-system/Expandable';
import { Heading } from '../../../design-system/Heading';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { MarkdownText } from '../../../design-system/MarkdownText';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { useActiveFlexTickets } from '../../../travel/flex-tickets/activeFlexTickets';
import type { FlexTicket } from '../../../travel/flex-tickets/FlexTicket';
import { SendReceipt } from '../../tickets/receipt/SendReceipt';
import { FlexTicketContent } from '../card/FlexTicketCard';
import { CompletedRides, UpcomingRides } from './FlexTicketRides';
import { flexTicketOverviewTexts as text } from './flexTicketOverviewTexts';

/** One flex ticket with its rides. */
export function FlexTicketOverviewScreen() {
  const { flexTicket: given } = useRouteParams<{ flexTicket: FlexTicket }>();
  // Rides may have been booked since the screen was opened.
  const flexTicket = useActiveFlexTickets().find(({ id }) => id === given?.id) ?? given;
  const isSweden = useIsAppRegionSweden();
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title: text('title') }), [navigation]);
  if (!flexTicket) return <NothingToShow />;
  const { passengerDescription, validTo, dinteroOrderId } = flexTicket;
  return (
    <Page isFullWidth backgroundColor="cloudy">
      <Box backgroundColor="white" {...getBoxShadow('sm')}>
        <Column padding={3} gap={2}>
          <FlexTicketContent flexTicket={flexTicket} />
          <Box>
            <Text variant="sm">{passengerDescription}</Text>
            <Text variant="sm" fontWeight="bold">
              {`${text('valid_to')} ${getFormattedDate(moment(validTo), DateFormat.WeekdayDateTime)}`}
            </Text>
          </Box>
        </Column>
      </Box>

      <Column padding={3} gap={2}>
        {isSweden ? null : <StaticAlert variant="warning">{text('pays_in_sweden')}</StaticAlert>}
        <Expandable
          variant="outline"
          size="sm"
          defaultExpanded
          leftIcon={<InformationOutline24Icon />}
          title={text('use_flex_ticket')}
        >
          <MarkdownText>{text('use_flex_ticket_description')}</MarkdownText>
        </Expandable>
        <Heading variant="sm" fontWeight="bold" marginTop={1}>
          {text('next_ride')}
        </Heading>
        <UpcomingRides flexTicket={flexTicket} />
        <Heading variant="sm" fontWeight="bold" marginTop={1}>
          {text('completed_rides')}
        </Heading>
        <CompletedRides flexTicket={flexTicket} />
        <SendReceipt orderId={dinteroOrderId} />
      </Column>
    </Page>
  );
}
