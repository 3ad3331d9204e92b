import { CardLink } from '../../../components/buttons/CardLink';
import { Box } from '../../../design-system/Box';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { ChangeDirectionOutline18Icon } from '../../../design-system/icons';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { type FlexTicket, flexTicketIsNotActive } from '../../../travel/flex-tickets/FlexTicket';
import { FlexTicketColorIcon } from './FlexTicketColorIcon';
import { flexTicketCardTexts as text } from './flexTicketCardTexts';
import { TicketDots } from './TicketDots';

interface FlexTicketCardProps {
  flexTicket: FlexTicket;
  /** Whether pressing the card opens the ticket's own screen. */
  showGoToOverview?: boolean;
}

export const FlexTicketCard = (props: FlexTicketCardProps) => (
  <StaticCard colorScheme={flexTicketIsNotActive(props.flexTicket) ? 'grey' : 'white'}>
    <FlexTicketContent {...props} />
  </StaticCard>
);

export function FlexTicketContent({ flexTicket, showGoToOverview = false }: FlexTicketCardProps) {
  const { productDescription, departureDestination, arrivalDestination } = flexTicket;
  const hasLargeText = useHasLargeText();
  const goToOverview = showGoToOverview ? <CardLink alignSelf="flex-start">{text('overview')}</CardLink> : null;
  return (
    <Box gap={2}>
      <Box flexDirection="row" gap={2}>
        <FlexTicketColorIcon />
        <Box flex={1}>
          <Text variant="sm" fontWeight="bold">
            {productDescription}
          </Text>
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={0.5}>
            <Text variant="xs">{departureDestination}</Text>
            <ChangeDirectionOutline18Icon />
            <Text variant="xs">{arrivalDestination}</Text>
          </Box>
        </Box>
        {hasLargeText ? null : goToOverview}
      </Box>
      <TicketDots flexTicket={flexTicket} />
      {flexTicketIsNotActive(flexTicket) ? <Text variant="xs">{text('not_active')}</Text> : null}
      {hasLargeText ? goToOverview : null}
    </Box>
  );
}
