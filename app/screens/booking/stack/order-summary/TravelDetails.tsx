import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { Box } from '../../../../design-system/Box';
import { ExpandableBox } from '../../../../design-system/ExpandableBox';
import { LineTagIcon } from '../../../../design-system/LineTagIcon';
import { Text } from '../../../../design-system/Text';
import { getDurationString } from '../../../../travel/itineraries/formatting/itineraryTimes';
import { getVariant } from '../../../../travel/legs/getVariant';
import type {
  OriginalItinerary,
  OriginalLeg,
  PublicTransportOriginalLeg,
} from '../../../../travel/legs/OriginalItinerary';
import { isPublicTransportOriginalLeg } from '../../../../travel/legs/originalLegs';
import { getPublicTransportLeg } from '../../../../travel/orders/segments';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';
import { getModalityText, getTransferModeIcon } from '../../bookingLabels';
import { bookingStackTexts } from '../bookingStackTexts';

interface TravelDetailsProps {
  itinerary: OriginalItinerary;
  showTravelDetails: boolean;
}

export function TravelDetails({ itinerary, showTravelDetails }: TravelDetailsProps) {
  const isMultiLeg = getPublicTransportLeg(itinerary).length > 1;
  const { legs } = itinerary;
  return (
    <ExpandableBox isExpanded={showTravelDetails}>
      <Box gap={1} paddingTop={2}>
        {legs.map((leg, index) => {
          if (isPublicTransportOriginalLeg(leg)) {
            return <PublicTransportLegDetails key={leg.id} leg={leg} isMultiLeg={isMultiLeg} />;
          }
          const isOnTheWay = index > 0 && index < legs.length - 1;
          return isOnTheWay ? <TransferLegDetails key={leg.id} leg={leg} /> : null;
        })}
      </Box>
    </ExpandableBox>
  );
}

interface LegProps {
  leg: PublicTransportOriginalLeg;
  isMultiLeg: boolean;
}

export function PublicTransportLegDetails({ leg, isMultiLeg }: LegProps) {
  const toTime = (time: string) => getFormattedDate(moment(time), DateFormat.Time);
  const times = `${toTime(leg.departureScheduled)}–${toTime(leg.arrivalScheduled)}`;
  return (
    <Box flexDirection="row" alignItems="center" gap={2}>
      <TravelDetailsLineTagIcon leg={leg} isMultiLeg={isMultiLeg} />
      <Box flex={1}>
        {isMultiLeg ? (
          <Text variant="sm" fontWeight="bold">
            {getFromAndToText({ from: leg.from.displayName, to: leg.to.displayName })}
          </Text>
        ) : null}
        <Text variant="sm">
          {`${getModalityText(leg)} ${bookingStackTexts('with')} ${leg.operator.name}, ${times}`}
        </Text>
      </Box>
    </Box>
  );
}

/** For journeys with changes, the line icons are joined like beads on a string. */
export function TravelDetailsLineTagIcon({ leg, isMultiLeg }: LegProps) {
  const { colour } = leg.line;
  const square = <Box width={6} height={6} style={{ backgroundColor: colour, borderRadius: 1.5 }} />;
  const bar = <Box width={2} height={6} style={{ backgroundColor: colour }} />;
  return (
    <Box alignItems="center">
      {isMultiLeg ? square : null}
      {isMultiLeg ? bar : null}
      <LineTagIcon
        variant={getVariant(leg.mode)}
        size="md"
        borderWidth={3}
        style={{ borderRadius: 6, backgroundColor: colour, borderColor: colour }}
      />
      {isMultiLeg ? bar : null}
      {isMultiLeg ? square : null}
    </Box>
  );
}

export function TransferLegDetails({ leg }: { leg: OriginalLeg }) {
  const Icon = getTransferModeIcon(leg.mode);
  const { days, hours, minutes } = leg.duration;
  return (
    <Box flexDirection="row" alignItems="center" gap={2} style={{ marginLeft: 15 }}>
      <TravelDetailsDottedLine lineLength={7} />
      <Icon />
      <Text variant="sm" flexShrink={1}>{`${getModalityText(leg)} ${getDurationString(days, hours, minutes)}`}</Text>
    </Box>
  );
}

export const TravelDetailsDottedLine = ({ lineLength }: { lineLength: number }) => (
  <Box aria-hidden style={{ gap: 0.5 }}>
    {Array.from({ length: lineLength }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all dots are alike
      <Box key={index} width={1} height={4} backgroundColor="steel" />
    ))}
  </Box>
);
