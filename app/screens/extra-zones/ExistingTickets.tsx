import moment from 'moment-timezone';
import { RadioButtonIcon } from '../../components/fields/RadioButtonIcon';
import { DateFormat, getFormattedDate } from '../../core/formatting/DateFormat';
import { hasValue, isLoading, type LocalLoadable } from '../../core/remoteData/LocalLoadable';
import { Box } from '../../design-system/Box';
import { radioGroupKeys } from '../../design-system/base/radioGroupKeys';
import { ContentLoader } from '../../design-system/ContentLoader';
import { Heading } from '../../design-system/Heading';
import { RadioCard } from '../../design-system/RadioCard';
import { Text } from '../../design-system/Text';
import type { ExtraZonesProducts, OfferedProduct } from '../../travel/period-products/zoneTicketProducts';
import { type ExistingTicket, getLinkedProduct, getTicketKey } from './chosenProduct';
import { extraZonesTexts as text } from './extraZonesTexts';

interface ExistingTicketsProps {
  extraZonesProducts: LocalLoadable<ExtraZonesProducts>;
  chosenProduct: OfferedProduct | undefined;
  /** `product` extends the ticket. It is undefined if none does. */
  onChooseTicket: (product: OfferedProduct | undefined, ticket: ExistingTicket) => void;
}

/** The traveller's season tickets, of which one is to be extended. */
export function ExistingTickets({ extraZonesProducts, chosenProduct, onChooseTicket }: ExistingTicketsProps) {
  if (isLoading(extraZonesProducts)) return <ContentLoader alignSelf="center" />;
  if (!hasValue(extraZonesProducts)) return null;
  const offer = extraZonesProducts.content;
  const heading = text('ticket_should_be_an_addition_to');
  return (
    <Box gap={2}>
      <Heading variant="sm" fontWeight="bold">
        {heading}
      </Heading>
      <Box gap={2} accessibilityRole="radiogroup" accessibilityLabel={heading} {...radioGroupKeys}>
        {offer.existingTickets.map((ticket) => {
          const product = getLinkedProduct(offer, ticket);
          return (
            <TicketCard
              key={getTicketKey(ticket)}
              ticket={ticket}
              isSelected={product !== undefined && product.id === chosenProduct?.id}
              onChoose={() => onChooseTicket(product, ticket)}
            />
          );
        })}
      </Box>
    </Box>
  );
}

interface TicketCardProps {
  ticket: ExistingTicket;
  isSelected: boolean;
  onChoose: () => void;
}

function TicketCard({ ticket, isSelected, onChoose }: TicketCardProps) {
  const { description, zoneDescription, passengerDescription, validTo } = ticket;
  const name = `${description}: ${zoneDescription}`;
  const end = `${text('valid_to')} ${getFormattedDate(moment(validTo), DateFormat.WeekdayDateTime)}`;
  return (
    <Box>
      <RadioCard
        variant="floating"
        isSelected={isSelected}
        onChange={onChoose}
        accessibilityLabel={`${name}, ${passengerDescription}, ${end}`}
      >
        <Box flexDirection="row" alignItems="center" gap={2}>
          <RadioButtonIcon filled={isSelected} />
          <Box flex={1} gap={0.5}>
            <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1}>
              <Text variant="sm" fontWeight="bold">
                {name}
              </Text>
              <Text variant="sm">{passengerDescription}</Text>
            </Box>
            <Text variant="xs">{end}</Text>
          </Box>
        </Box>
      </RadioCard>
    </Box>
  );
}
