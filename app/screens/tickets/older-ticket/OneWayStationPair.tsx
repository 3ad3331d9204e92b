import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { stationPairTexts } from './olderDetailsTexts';

interface OneWayStationPairProps {
  from: string;
  to: string;
  /** The first station isn't shown. */
  via?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** Origin, destination and stations on the way, at the top of a single ticket. */
export function OneWayStationPair({ from, to, via = [], style }: OneWayStationPairProps) {
  const viaStations = `${via[1] ?? ''}${printMoreViaStations(via)}`;
  const spoken = `${stationPairTexts('from')}, ${from} ${stationPairTexts('to')}, ${to} `;
  return (
    <Box
      accessible
      role="group"
      accessibilityLabel={viaStations ? `${spoken}. Via: ${viaStations}` : spoken}
      style={[style, { flex: 1 }]}
    >
      <Text variant="md">
        {stationPairTexts('from')}
        <Text fontWeight="bold">{from}</Text>
        {stationPairTexts('to')}
      </Text>
      <Text variant="xl-display" fontWeight="bold">
        {to}
      </Text>
      {viaStations ? (
        <Text variant="md" marginBottom={1}>
          {`Via ${viaStations}`}
        </Text>
      ) : null}
    </Box>
  );
}

const printMoreViaStations = (via: readonly string[]) =>
  via
    .slice(2)
    .map((station, index, more) => `${index === more.length - 1 ? ' & ' : ', '}${station}`)
    .join('');
