import { Box } from '../../../../design-system/Box';
import { ExpandableAlert } from '../../../../design-system/ExpandableAlert';
import { ChildSeatOutline18Icon } from '../../../../design-system/icons';
import { StaticAlert } from '../../../../design-system/StaticAlert';
import { Text } from '../../../../design-system/Text';
import { TravelTag } from '../../../../design-system/TravelTag';
import { getVariant } from '../../../../travel/legs/getVariant';
import { isTavoBus } from '../../../../travel/legs/isTavoBus';
import type { PublicTransportOriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import { isBicycleSelected } from '../../../../travel/passengers/AddonType';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';
import { isLegTrain } from '../../summary/bookedLegs';
import { bookingStackTexts } from '../bookingStackTexts';
import { useOffersState } from '../state/offersState';
import { useAddonState } from '../state/useAddonState';
import { AddonCard } from './AddonCard';
import { needsChildSeat } from './needsChildSeat';

interface AddonsForLegProps {
  leg: PublicTransportOriginalLeg;
  isRoundTrip: boolean;
  isOutboundOffer: boolean;
  isMultiLeg: boolean;
  isLastLeg: boolean;
}

export function AddonsForLeg({ leg, isRoundTrip, isOutboundOffer, isMultiLeg, isLastLeg }: AddonsForLegProps) {
  const { addonState } = useAddonState();
  const { party } = useOffersState();
  const addons = addonState.filter(({ legId }) => legId === leg.id);
  const hasBicycleInTicket = isLegTrain(leg) && isBicycleSelected(party.addons);
  const hasChildOnBus = isTavoBus(leg.operator) && party.passengers.some(needsChildSeat);
  return (
    <>
      {addons.length === 0 ? (
        <NoAddonsForLeg leg={leg} showBicycleAlreadySelectedForTrainInfo={hasBicycleInTicket} />
      ) : (
        <Box padding={3} paddingTop={2} gap={2}>
          <LegHeading leg={leg} />
          {hasBicycleInTicket && <BicycleInTicket />}
          {hasChildOnBus && (
            <ExpandableAlert
              variant="info"
              heading={bookingStackTexts('tavobus_child_seat_info_title')}
              leftIcon={<ChildSeatOutline18Icon />}
            >
              {bookingStackTexts('tavobus_child_seat_info')}
            </ExpandableAlert>
          )}
          {addons.map((addon) => (
            <AddonCard key={addon.addonId} addon={addon} />
          ))}
        </Box>
      )}
      {isLastLeg && <Box height={1} backgroundColor="silver" />}
      {isMultiLeg && !isLastLeg && <Box height={4} backgroundColor="silver" />}
      {isRoundTrip && isOutboundOffer && isLastLeg && <Box height={24} backgroundColor="lightGrey" />}
    </>
  );
}

const BicycleInTicket = () => (
  <StaticAlert variant="info">{bookingStackTexts('bicycle_already_selected_for_train_info')}</StaticAlert>
);

interface NoAddonsForLegProps {
  leg: PublicTransportOriginalLeg;
  showBicycleAlreadySelectedForTrainInfo: boolean;
}

export const NoAddonsForLeg = ({ leg, showBicycleAlreadySelectedForTrainInfo }: NoAddonsForLegProps) => (
  <Box padding={3} gap={2} backgroundColor="lightGrey">
    <LegHeading leg={leg} />
    {showBicycleAlreadySelectedForTrainInfo && <BicycleInTicket />}
    <Text variant="sm">{bookingStackTexts('no_addons_for_this_leg_info')}</Text>
  </Box>
);

export const LegHeading = ({ leg: { line, mode, from, to } }: { leg: PublicTransportOriginalLeg }) => (
  // Makes up for the padding of the tag, whose background isn't visible here.
  <Box flexDirection="row" marginLeft="-0.5" accessible accessibilityRole="header">
    <TravelTag
      size="md"
      variant={getVariant(mode)}
      color={line.colour}
      backgroundColor="transparent"
      title={getFromAndToText({ from: from.displayName, to: to.displayName })}
    />
  </Box>
);
