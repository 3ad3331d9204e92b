import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '../../../../design-system/Box';
import { useTextGrowth } from '../../../../design-system/base/useTextGrowth';
import { Text } from '../../../../design-system/Text';
import { Direction, State, type Wagon } from '../../../../travel/legs/TrainFormation';
import type { PlatformMarkingData } from './extractDataForPlatformMarking';
import { getTicketWagon } from './ticketPlace';

interface PlatformDrawingProps {
  data: PlatformMarkingData;
  sectorToStandIn: string;
}

/** Minimum width of a wagon, so that its number fits. */
const NARROWEST_WAGON = 30;

/**
 * The platform's sectors with the train below them. It fills the width. A longer train scrolls, starting at the
 * traveller's wagon, so that the numbers stay readable.
 */
export function PlatformDrawing({ data, sectorToStandIn }: PlatformDrawingProps) {
  const { platformDetails, trainFormation, ticketWagonNr } = data;
  const { wagons, stopPoint, direction } = trainFormation;
  const [width, setWidth] = useState(0);
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const growth = useTextGrowth();

  const sum = (parts: { length: number }[]) => parts.reduce((total, { length }) => total + length, 0);
  const start = Math.min(0, stopPoint);
  const end = Math.max(sum(platformDetails.sectors), stopPoint + sum(wagons));
  const shortest = Math.min(...wagons.map(({ length }) => length).filter((length) => length > 0));
  const scale = Math.max(width / (end - start), (NARROWEST_WAGON * growth) / shortest);
  const showTicketWagon = () => {
    const { ticketWagonLength, ticketWagonPosition } = getTicketWagon(wagons, ticketWagonNr, stopPoint - start);
    const middle = (ticketWagonPosition + ticketWagonLength / 2) * scale;
    scrollView.current?.scrollTo({ x: middle - width / 2, animated: false });
  };
  return (
    <Box marginVertical={4} aria-hidden onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView ref={scrollView} horizontal onContentSizeChange={showTicketWagon}>
        <Box>
          <Box flexDirection="row" style={{ marginLeft: -start * scale }}>
            {platformDetails.sectors.map(({ name, length }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: sectors without a name are equal
              <Sector key={`${name} ${index}`} name={name} width={length * scale} isWanted={name === sectorToStandIn} />
            ))}
          </Box>
          <Box flexDirection="row" marginTop={1} style={{ marginLeft: (stopPoint - start) * scale }}>
            {wagons.map((wagon, index) => (
              <WagonBox
                // biome-ignore lint/suspicious/noArrayIndexKey: wagons without a number are equal
                key={`${wagon.commercialNumber} ${index}`}
                wagon={wagon}
                width={wagon.length * scale}
                isOfTicket={wagon.commercialNumber === ticketWagonNr}
                nose={wagon.isFront ? getNose(index, wagons.length, direction) : undefined}
              />
            ))}
          </Box>
        </Box>
      </ScrollView>
    </Box>
  );
}

type Side = 'left' | 'right';

/** Which side of a front wagon is rounded: outwards at the ends of the train, otherwise in its direction. */
function getNose(index: number, count: number, direction: Direction): Side {
  if (count > 1 && index === 0) return 'left';
  if (count > 1 && index === count - 1) return 'right';
  return direction === Direction.TO ? 'right' : 'left';
}

const Sector = ({ name, width, isWanted }: { name: string; width: number; isWanted: boolean }) => (
  <Box style={{ width }} paddingHorizontal={0.5}>
    <Box
      alignItems="center"
      borderRadius="xs"
      paddingVertical={1}
      backgroundColor={isWanted ? 'primaryGreen' : 'platinum'}
    >
      <Text variant="lg" fontWeight="bold" color={isWanted ? 'white' : 'darkGrey'}>
        {name}
      </Text>
    </Box>
  </Box>
);

interface WagonBoxProps {
  wagon: Wagon;
  width: number;
  isOfTicket: boolean;
  nose: Side | undefined;
}

function WagonBox({ wagon: { commercialNumber, state }, width, isOfTicket, nose }: WagonBoxProps) {
  const noseStyle = {
    ...(nose === 'left' && { borderTopLeftRadius: 16 }),
    ...(nose === 'right' && { borderTopRightRadius: 16 }),
  };
  return (
    <Box style={{ width, paddingHorizontal: 1 }} opacity={state === State.CLOSED ? 0.35 : 1}>
      <Box
        alignItems="center"
        paddingVertical={1}
        borderWidth={2}
        borderStyle="solid"
        borderColor="primaryGreen"
        borderRadius="xs"
        backgroundColor={isOfTicket ? 'primaryGreen' : 'white'}
        style={noseStyle}
      >
        <Text variant="sm" fontWeight="bold" color={isOfTicket ? 'white' : 'darkGrey'}>
          {commercialNumber ?? ' '}
        </Text>
      </Box>
    </Box>
  );
}
