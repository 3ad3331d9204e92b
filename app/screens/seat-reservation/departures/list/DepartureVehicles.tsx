import { useState } from 'react';
import { View } from 'react-native';
import { Circle, Line, Svg } from 'react-native-svg';
import { colors } from '../../../../components/colors';
import { Box } from '../../../../design-system/Box';
import { Picture } from '../../../../design-system/Picture';
import { Text } from '../../../../design-system/Text';
import { images } from '../../../../images';
import { LegMode } from '../../../../travel/legs/LegMode';
import { TrainLine } from '../../../../travel/legs/TrainLine';
import {
  type ItineraryWithSeatReservation,
  type LegWithSeatReservation,
  MessageType,
} from '../../../../travel/seat-reservations/itineraryWithReservations';
import { getNumberOfTransfersText } from './reservableDeparture';
import { getTimeMargin } from './TimeWithRealtime';

/** In dp. */
const ICON = 25;
const OVERLAP = 10;
const MARKER = 12;
const MOST_SINGLE_LEGS = 2;

/** Always a train, because seats can only be reserved on trains and their replacement buses. */
const getIconForLeg = (_transportType: string) => images.modalityTravelPlanner.train;

function MessageMarker({ legs }: { legs: LegWithSeatReservation[] }) {
  const types = legs.flatMap(({ messages }) => messages.map(({ type }) => type));
  const marker =
    (types.includes(MessageType.WARN) && images.smallWarning) ||
    (types.includes(MessageType.INFO) && images.smallInformation);
  if (!marker) return null;
  const place = { position: 'absolute', top: -4, right: -4, width: MARKER, height: MARKER } as const;
  return <Picture source={marker} style={place} />;
}

const LegIcon = ({ leg, imageSize }: { leg: LegWithSeatReservation; imageSize: number }) => (
  <Picture
    source={getIconForLeg(leg.transportType)}
    resizeMode="contain"
    style={{ width: imageSize, height: imageSize }}
  />
);

interface CollapsedLegsProps {
  legs: LegWithSeatReservation[];
  numberOfTransfers: number;
  numberOfLegsToRender: number;
  imageSize?: number;
}

function CollapsedLegs({ legs, numberOfTransfers, numberOfLegsToRender, imageSize = ICON }: CollapsedLegsProps) {
  return (
    <Box alignItems="center" flex={1}>
      <Box flexDirection="row">
        {legs.slice(0, numberOfLegsToRender).map((leg, index) => (
          <View key={leg.id ?? leg.departureScheduled} style={{ marginLeft: index > 0 ? -OVERLAP : 0 }}>
            <LegIcon leg={leg} imageSize={imageSize} />
          </View>
        ))}
        <MessageMarker legs={legs} />
      </Box>
      <TransferBadge numberOfTransfers={numberOfTransfers} />
    </Box>
  );
}

const TransferBadge = ({ numberOfTransfers }: { numberOfTransfers: number }) => (
  <Box backgroundColor="white" borderRadius="md" paddingHorizontal={1} marginTop={0.5} alignSelf="center">
    <Text variant="xs" fontWeight="bold">
      {getNumberOfTransfersText(numberOfTransfers)}
    </Text>
  </Box>
);

interface SingleLegProps {
  leg: LegWithSeatReservation;
  imageSize?: number;
  numberOfTransfers: number;
}

const SingleLeg = ({ leg, imageSize = ICON, numberOfTransfers }: SingleLegProps) => (
  <Box alignItems="center" flex={1}>
    <Box>
      <LegIcon leg={leg} imageSize={imageSize} />
      <MessageMarker legs={[leg]} />
    </Box>
    {numberOfTransfers === 0 ? (
      <TrainLine
        name={leg.line.name || ' '}
        colors={leg.line.colors}
        style={{ flex: 0, flexBasis: 'auto', marginTop: 4 }}
      />
    ) : null}
  </Box>
);

/** In dp. The line starts and ends next to the times. */
const [LINE_TOP, LINE_SIDE, LINE_HEIGHT, DOT] = [9, 10, 40, 3.5];

function TripLine({ legsViewWidth }: { legsViewWidth: number }) {
  const width = Math.max(0, legsViewWidth - 2 * LINE_SIDE);
  return (
    <View pointerEvents="none" style={{ position: 'absolute', top: LINE_TOP, left: LINE_SIDE }}>
      <Svg width={width} height={LINE_HEIGHT}>
        <Line x1={DOT} y1={DOT} x2={width - DOT} y2={DOT} stroke={colors.blueGrey20} strokeWidth={2} />
        <Circle cx={DOT} cy={DOT} r={DOT} fill={colors.blueGrey20} />
        <Circle cx={width - DOT} cy={DOT} r={DOT} fill={colors.blueGrey20} />
      </Svg>
    </View>
  );
}

interface DepartureVehiclesProps {
  itinerary: ItineraryWithSeatReservation;
  delayPresent: boolean;
}

/** The vehicles of a departure on a line between its two times. */
export function DepartureVehicles({ itinerary, delayPresent }: DepartureVehiclesProps) {
  const [legsViewWidth, setLegsViewWidth] = useState(0);
  const { numberOfTransfers } = itinerary;
  const legs = itinerary.legs.filter(({ transportType }) => transportType !== LegMode.WALK);
  return (
    <Box
      flex={7}
      alignItems="center"
      style={{ marginTop: getTimeMargin(delayPresent) }}
      onLayout={({ nativeEvent }) => setLegsViewWidth(nativeEvent.layout.width)}
    >
      <TripLine legsViewWidth={legsViewWidth} />
      <Box flexDirection="row" width="100%" style={{ paddingHorizontal: 18 }}>
        {legs.length > MOST_SINGLE_LEGS ? (
          <CollapsedLegs legs={legs} numberOfTransfers={numberOfTransfers} numberOfLegsToRender={MOST_SINGLE_LEGS} />
        ) : (
          legs.map((leg, index) => <SingleLeg key={leg.id ?? index} leg={leg} numberOfTransfers={numberOfTransfers} />)
        )}
      </Box>
      {numberOfTransfers === 1 ? <TransferBadge numberOfTransfers={numberOfTransfers} /> : null}
    </Box>
  );
}
