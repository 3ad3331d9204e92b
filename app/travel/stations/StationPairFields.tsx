import type { ReactNode } from 'react';
import { Column } from '../../components/layout/Column';
import { Box } from '../../design-system/Box';
import { AddFavoriteSearchStationInputField, type SearchDirection } from './AddFavoriteSearchStationInputField';
import type { useStationPair } from './useStationPair';

interface StationPairFieldsProps {
  pair: ReturnType<typeof useStationPair>;
  /** Shown at the right of both fields: the button that swaps them. */
  children: ReactNode;
}

export function StationPairFields({ pair, children }: StationPairFieldsProps) {
  const drawField = (direction: SearchDirection) => (
    <AddFavoriteSearchStationInputField
      selectedStation={pair.fields[direction].station}
      direction={direction}
      query={pair.fields[direction].query}
      onQueryChange={pair.search}
      onClear={() => pair.search('', direction)}
      shouldFocusAtOnce
      onFocus={() => pair.openResults(direction)}
      textRef={pair.inputs[direction]}
    />
  );
  return (
    <Column padding={3}>
      <Box flexDirection="row" alignItems="center" backgroundColor="white" borderRadius="md">
        <Box flex={1}>
          {drawField('from')}
          {drawField('to')}
        </Box>
        {children}
      </Box>
    </Column>
  );
}
