import { Fragment } from 'react';
import { GreyLine } from '../../../../components/layout/GreyLine';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { Text } from '../../../../design-system/Text';
import { busSpotTexts as text } from '../busSpotTexts';
import type { SpotReservationStation } from '../SpotReservationStation';

interface StationSuggestionsProps {
  stations: SpotReservationStation[];
  selectedStation: SpotReservationStation | undefined;
  isSelectingFrom: boolean;
  onStationSelected: (station: SpotReservationStation) => void;
}

export function StationSuggestions({
  stations,
  selectedStation,
  isSelectingFrom,
  onStationSelected,
}: StationSuggestionsProps) {
  const title = text(isSelectingFrom ? 'where_from' : 'where_to');
  return (
    <Box>
      <Text
        variant="sm"
        fontWeight="bold"
        textAlign="center"
        marginVertical={2}
        accessibilityRole="header"
        accessibilityLabel={title}
        accessibilityLiveRegion="polite"
      >
        {title.toUpperCase()}
      </Text>
      {stations
        .filter(({ id }) => id !== selectedStation?.id)
        .map((station) => (
          <Fragment key={station.id}>
            <GreyLine />
            <PressArea
              feedback="ripple"
              accessibilityRole="button"
              accessibilityLabel={station.name}
              onPress={() => onStationSelected(station)}
            >
              <Box paddingVertical={2} paddingHorizontal={3} justifyContent="center" style={{ minHeight: 52 }}>
                <Text variant="md">{station.name}</Text>
              </Box>
            </PressArea>
          </Fragment>
        ))}
      <GreyLine />
    </Box>
  );
}
