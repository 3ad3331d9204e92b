import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { Box } from '../../../../design-system/Box';
import { PersonOutline18Icon, SleepOutline30Icon, TicketOutline30Icon } from '../../../../design-system/icons';
import { RadioCard } from '../../../../design-system/RadioCard';
import { Text } from '../../../../design-system/Text';
import { isItineraryOfferStepfareDiscounted } from '../../../../travel/offers/ItineraryOffer';
import {
  GroupType,
  type PriceConfiguration,
  type PriceConfigurationGroup,
} from '../../../../travel/offers/SegmentOffers';
import type { BookedSegment } from '../../../../travel/orders/journeyRecords';
import { getBooleanForLadderfareModal } from '../../ladderfare/closedLadderfareModal';
import { LadderfareModal } from '../../ladderfare/LadderfareModal';
import { useDelayedAction } from '../useDelayedAction';
import { PriceConfigurationsModal } from './PriceConfigurationsModal';
import { getCheapestPriceStringForPriceConfigurationGroup } from './priceConfigurationPrices';
import { Ribbon } from './Ribbon';
import type { SegmentConfiguration } from './SegmentConfiguration';
import { useStepsOfSegment } from './useStepsOfSegment';

interface PriceConfigurationGroupItemProps extends SegmentConfiguration {
  priceConfigurationGroup: PriceConfigurationGroup;
  segment: BookedSegment;
  width: '47%' | undefined;
}

/** Milliseconds in which the notice goes away. */
const NOTICE_CLOSES = 600;

/** One level of flexibility. Pressing it opens every choice that its tickets leave open on the segment. */
export function PriceConfigurationGroupItem({
  priceConfigurationGroup,
  width,
  ...configuration
}: PriceConfigurationGroupItemProps) {
  const { currentSegmentFromOffer, itineraryOffer, singleJourney, currentSegmentIndex, segment } = configuration;
  const { selectedPriceConfiguration, onUpdatePriceConfiguration, navigateToNextSegment } = configuration;
  const steps = useStepsOfSegment(segment, navigateToNextSegment);
  const notice = useDisclosure();

  const priceConfigurations = priceConfigurationGroup.priceConfigurationIds.flatMap(
    (id) => currentSegmentFromOffer.priceConfigurations.find((one) => one.id === id) ?? [],
  );
  const isSoldOut = priceConfigurations.every(({ soldOut }) => soldOut);
  const isActive = priceConfigurations.some(({ id }) => id === selectedPriceConfiguration?.id);
  const price = getCheapestPriceStringForPriceConfigurationGroup(
    priceConfigurations,
    itineraryOffer.connectedSegmentOffers,
    singleJourney,
    currentSegmentIndex,
    isSoldOut,
  );

  /** Closes the steps if the ticket couldn't be booked. */
  const choose = (priceConfiguration: PriceConfiguration) => {
    const change = onUpdatePriceConfiguration(priceConfiguration);
    void change?.then((changed) => changed || steps.close());
    return change;
  };
  const finishPriceConfigurationGroupSelected = () => {
    const [only, ...others] = priceConfigurations;
    if (only && others.length === 0 && !isActive) void choose(only);
    steps.open();
  };
  const finishLater = useDelayedAction(finishPriceConfigurationGroupSelected);

  const handlePriceConfigurationGroupSelected = async () => {
    const isWarned =
      priceConfigurationGroup.type === GroupType.NON_FLEX &&
      isItineraryOfferStepfareDiscounted(itineraryOffer) &&
      (await getBooleanForLadderfareModal());
    if (isWarned) notice.onOpen();
    else finishPriceConfigurationGroupSelected();
  };

  return (
    <Box width={width}>
      <GroupCard
        name={priceConfigurationGroup.name}
        price={price}
        priceConfigurations={priceConfigurations}
        isActive={isActive}
        isSoldOut={isSoldOut}
        onPress={handlePriceConfigurationGroupSelected}
      />
      <Ribbon priceConfigurationsForGroup={priceConfigurations} isActive={isActive} itineraryOffer={itineraryOffer} />
      <LadderfareModal
        isVisible={notice.isOpen}
        onClose={notice.onClose}
        onContinue={() => {
          notice.onClose();
          finishLater(NOTICE_CLOSES);
        }}
      />
      <PriceConfigurationsModal
        {...configuration}
        onUpdatePriceConfiguration={choose}
        priceConfigurationGroup={priceConfigurationGroup}
        priceConfigurationsForGroup={priceConfigurations}
        cheapestPriceStringForGroup={price}
        isVisible={steps.isOpen}
        onCloseModal={steps.close}
        onContinue={steps.handleNavigateInLeg}
        {...steps.position}
        pendingChange={steps.pendingChange}
      />
    </Box>
  );
}

interface GroupCardProps {
  name: string;
  price: string | undefined;
  priceConfigurations: PriceConfiguration[];
  isSoldOut: boolean;
  isActive: boolean;
  onPress: () => void;
}

function GroupCard({ name, price, priceConfigurations, isActive, isSoldOut, onPress }: GroupCardProps) {
  const color = isSoldOut ? 'dimGrey' : 'darkGrey';
  return (
    <RadioCard
      variant="floating"
      isSelected={isActive}
      isDisabled={isSoldOut}
      onChange={onPress}
      accessibilityLabel={[name, price].filter(Boolean).join(', ')}
      minHeight={132}
    >
      {getPriceConfigurationGroupIcon(priceConfigurations, isSoldOut)}
      <Text variant="lg" fontWeight="bold" color={color} marginTop={2}>
        {name}
      </Text>
      <Text variant="md" color={color} fontStyle={isSoldOut ? 'italic' : 'normal'} marginTop={0.5}>
        {price}
      </Text>
    </RadioCard>
  );
}

/** A bed or a ticket. Couchettes also show how many people share them. */
function getPriceConfigurationGroupIcon([first]: PriceConfiguration[], isSoldOut: boolean) {
  if (!first) return null;
  const color = isSoldOut ? 'dimGrey' : 'darkGrey';
  const type = first.type.toLowerCase();
  if (type.includes('sleep')) return <SleepOutline30Icon color={color} />;
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <TicketOutline30Icon color={color} />
      {type.includes('hvile') || type.includes('couchette') ? (
        <Box flexDirection="row" alignItems="center">
          <PersonOutline18Icon color={color} />
          <Text variant="sm" color={color}>
            6
          </Text>
        </Box>
      ) : null}
    </Box>
  );
}
