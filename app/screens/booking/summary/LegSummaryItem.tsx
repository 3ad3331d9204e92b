import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { PersonOutline24Icon, TicketOutline24Icon } from '../../../design-system/icons';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { isTavoBus } from '../../../travel/legs/isTavoBus';
import { isPublicTransportOriginalLeg } from '../../../travel/legs/originalLegs';
import { type BookedLeg, type BookedSegment, LegAddonType } from '../../../travel/orders/journeyRecords';
import { isBicycleSelected } from '../../../travel/passengers/AddonType';
import { getPartyText } from '../../../travel/passengers/getPartyText';
import type { Party } from '../../../travel/passengers/Party';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import { Bicycle } from '../addons/addonIcons';
import { getPartyOnRides } from '../bookingLabels';
import { AddonIcon } from '../stack/addons/AddonIcon';
import { ChangeTicketButton } from './ChangeTicketButton';
import { ItineraryLegsTransportationOverview } from './leg-overview/ItineraryLegsTransportationOverview';
import { SeatSummaryText } from './SeatSummaryText';
import { SummaryLine, withCount } from './SummaryLine';
import { summaryItemTexts } from './summaryItemTexts';

interface LegSummaryItemProps {
  segmentIndex: number;
  leg: BookedLeg;
  segment: BookedSegment;
  shouldShowChangeTicketButton: boolean;
  party: Party;
  navigateToPriceConfigurationScreen?: ((segmentIndex: number) => void) | undefined;
}

/** One ride with its times, stops, passengers, ticket, seats and paid extras. */
export function LegSummaryItem({
  segmentIndex,
  leg,
  segment: { priceConfiguration },
  shouldShowChangeTicketButton,
  party,
  navigateToPriceConfigurationScreen: change,
}: LegSummaryItemProps) {
  const { originalLeg, selectedAccommodation } = leg;
  if (!isPublicTransportOriginalLeg(originalLeg)) return null;
  const format = (time: string, dateFormat: DateFormat) => getFormattedDate(moment(time), dateFormat);
  const { from, to, departureScheduled, arrivalScheduled, operator } = originalLeg;
  const place =
    selectedAccommodation && withCount(selectedAccommodation.selectedQuantity ?? 1, selectedAccommodation.name);
  return (
    <StaticCard colorScheme="white" padding={3}>
      <Box gap={1}>
        <ItineraryLegsTransportationOverview legs={[originalLeg]} />
        <Text variant="md" fontWeight="bold">
          {getFromAndToText({ from: from.displayName, to: to.displayName })}
        </Text>
        <Text variant="sm">
          {`${capitalizeFirstLetter(format(departureScheduled, DateFormat.WeekdayDate))}, ${format(departureScheduled, DateFormat.Time)}–${format(arrivalScheduled, DateFormat.Time)}`}
        </Text>
        <SummaryLine
          icon={<PersonOutline24Icon />}
          text={getPartyText(getPartyOnRides(party, [originalLeg]))}
          textSize="sm"
        />
        <SummaryLine
          icon={<TicketOutline24Icon />}
          text={[priceConfiguration.name, place].filter(Boolean).join(', ')}
          textSize="sm"
        />
        <SeatSummaryText leg={leg} />
        <Addons leg={leg} />
        {isTavoBus(operator) && isBicycleSelected(party.addons) && !hasBicycleSpace(leg) ? (
          <SummaryLine icon={<Bicycle size={24} />} text={summaryItemTexts('no_bicycle_space')} textSize="sm" />
        ) : null}
        {shouldShowChangeTicketButton && change ? <ChangeTicketButton onPress={() => change(segmentIndex)} /> : null}
      </Box>
    </StaticCard>
  );
}

/** On the operator's own buses, the ticket doesn't include a bicycle. Its space is a separate add-on. */
const hasBicycleSpace = ({ availableLegAddons, selectedLegAddons }: BookedLeg): boolean =>
  selectedLegAddons.some(
    ({ id, quantity }) =>
      quantity > 0 && availableLegAddons.some((addon) => addon.id === id && addon.type === LegAddonType.BIKE),
  );

const Addons = ({ leg: { availableLegAddons, selectedLegAddons } }: { leg: BookedLeg }) =>
  selectedLegAddons
    .filter(({ quantity }) => quantity > 0)
    .map(({ id, name, quantity }) => {
      const type = availableLegAddons.find((addon) => addon.id === id)?.type ?? '';
      const icon = <AddonIcon addonType={type} size={24} color="darkGrey" />;
      return <SummaryLine key={id} icon={icon} text={withCount(quantity, name ?? '')} textSize="sm" />;
    });
