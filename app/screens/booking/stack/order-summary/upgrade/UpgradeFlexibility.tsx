/*
 * Shows a card that offers the same place with another ticket type, or nothing when there is no
 * such offer. The selected group and the leg's accommodation decide the suggestion, and
 * hasUpgraded decides its direction: up before an upgrade, back down after one. A press hands the
 * suggestion to the hook that also supplies hasUpgraded, so a finished change turns the card
 * round.
 */
import { getPriceString } from '../../../../../core/formatting/money';
import { Box } from '../../../../../design-system/Box';
import { Button } from '../../../../../design-system/Button';
import { StaticCard } from '../../../../../design-system/StaticCard';
import { Text } from '../../../../../design-system/Text';
import { getSignedPriceString } from '../../../../../travel/offers/getSignedPriceString';
import type { BookedLeg } from '../../../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../../../travel/orders/orderRecords';
import { useIsPaymentOpen } from '../../../order-payment/useIsPaymentOpen';
import { bookingStackTexts } from '../../bookingStackTexts';
import { getSelectedGroups } from '../../state/groupProgress';
import { useGroupState } from '../../state/groupState';
import { useOffersState } from '../../state/offersState';
import { SellingPoint } from '../../ticket-type/SellingPoint';
import { getSellingPointGroupIcon } from '../../ticket-type/sellingPointIcons';
import { getPriceDifference, getSuggestedOffer } from './suggestedOffer';
import { useUpgrade } from './useUpgrade';

interface UpgradeFlexibilityProps {
  order: BookingDetails;
  /** The order's only leg. */
  bergensBanenLeg: BookedLeg;
}

/** Upgrades to a more flexible ticket, and back. */
export function UpgradeFlexibility({ order, bergensBanenLeg }: UpgradeFlexibilityProps) {
  const { offers = [] } = useOffersState();
  const [selected] = getSelectedGroups(useGroupState().groupStates);
  const { upgrade, hasUpgraded, isUpgrading } = useUpgrade(order, bergensBanenLeg);
  // Called before the early return below because hooks must run in the same order on each render.
  const isPaymentOpen = useIsPaymentOpen(order.id);
  const place = bergensBanenLeg.selectedAccommodation;
  const suggestion =
    selected && place && getSuggestedOffer(hasUpgraded, offers, selected.group.type, place.accommodationType);
  // At the most flexible ticket the suggestion is that ticket itself, so an equal type means that
  // there is nowhere to go.
  if (!suggestion || suggestion.group.type === selected.group.type) return null;
  const { group, accommodation } = suggestion;
  // A payment that may still go through is for the current ticket.
  if (group.soldOut || accommodation.soldOut || isPaymentOpen) return null;

  const ticketDifference = group.fromPrice.value - selected.group.fromPrice.value;
  // Both parts are counted as positive in the direction of the change. Going back from 19900 to
  // 14900 gives a ticketDifference of −5000, which is negated to 5000; a place that falls from 700
  // to 500 adds 200.
  const value =
    getPriceDifference(hasUpgraded, place, suggestion) + (hasUpgraded ? -ticketDifference : ticketDifference);
  const difference = { value, currency: group.fromPrice.currency };
  // The value is already turned round for the way back, so the minus sign is put in front
  // separately.
  const price = hasUpgraded ? `\u2212 ${getPriceString(difference, true)}` : getSignedPriceString(difference);
  const action = bookingStackTexts(hasUpgraded ? 'undo_upgrade' : 'upgrade')(group.name);
  // After an upgrade the title and selling points describe the ticket that the traveller now has;
  // before it, the one on offer. The button names the target in both cases.
  const shown = hasUpgraded ? selected.group : group;
  return (
    <Box paddingHorizontal={3} paddingBottom={3}>
      <StaticCard colorScheme="green">
        <Text variant="md" fontWeight="bold" accessibilityRole="header">
          {bookingStackTexts(hasUpgraded ? 'upgraded_title' : 'upgrade_title')(shown.name)}
        </Text>
        <Box gap={1} marginTop={1}>
          {shown.sellingPoint.map(({ description, type }) => (
            <SellingPoint
              key={description}
              icon={getSellingPointGroupIcon(type, false)}
              description={description}
              isGroupDisabled={false}
            />
          ))}
        </Box>
        <Box
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          justifyContent="space-between"
          gap={2}
          marginTop={2}
        >
          <Text variant="md" fontWeight="bold">
            {price}
          </Text>
          <Button
            variant="tertiary"
            size="sm"
            isLoading={isUpgrading}
            accessibilityLabel={`${action}, ${price}`}
            onPress={() => upgrade(suggestion)}
          >
            {action}
          </Button>
        </Box>
      </StaticCard>
    </Box>
  );
}
