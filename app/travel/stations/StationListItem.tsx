import { GreyLine } from '../../components/layout/GreyLine';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { Text } from '../../design-system/Text';
import { getModalityText } from '../legs/modalityTexts';
import { TransportModeIcon } from '../legs/TransportModeIcon';
import type { SearchStation } from './SearchStation';
import type { StationTransportMode } from './StationTransportMode';

interface StationListItemProps {
  station: SearchStation;
  onPress: (station: SearchStation) => void;
  transportMode: StationTransportMode;
}

export const StationListItem = ({ station, onPress, transportMode }: StationListItemProps) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={`${station.name}, ${(getModalityText(station.type) ?? station.type).toLowerCase()}`}
    feedback="ripple"
    onPress={() => onPress(station)}
  >
    <Box flexDirection="row" alignItems="center" gap={2} paddingVertical={2} paddingHorizontal={3}>
      <Box flex={1}>
        <Text variant="md" color="dimGrey">
          {station.name}
        </Text>
      </Box>
      <TransportModeIcon mode={transportMode} color="darkTeal" />
    </Box>
    <GreyLine style={{ opacity: 0.4 }} />
  </PressArea>
);
