import type { ReactNode } from 'react';
import { colors } from '../../../../components/colors';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { Text } from '../../../../design-system/Text';
import { busSpotTexts as text } from '../busSpotTexts';
import type { SpotReservationStation } from '../SpotReservationStation';

interface StationInputFieldProps {
  station: SpotReservationStation | undefined;
  label: string;
  icon: ReactNode;
  /** Whether this field's list is open. */
  isActive: boolean;
  onPress: () => void;
}

const getAccessibilityLabel = (label: string, station: SpotReservationStation | undefined) =>
  station?.name
    ? `${label} ${station.name}. ${text('station_input_field_accessibility_label_postfix')}`
    : `${label}. ${text('empty_station_input_field_accessibility_label')}`;

/** Shows a stop. A press opens the list to change it. */
export const StationInputField = ({ station, label, icon, isActive, onPress }: StationInputFieldProps) => (
  <PressArea
    feedback="dim"
    radius="sm"
    accessibilityRole="button"
    accessibilityLabel={getAccessibilityLabel(label, station)}
    accessibilityState={{ expanded: isActive }}
    onPress={onPress}
  >
    <Box
      flexDirection="row"
      alignItems="center"
      gap={2}
      paddingHorizontal={2}
      borderRadius="sm"
      style={
        isActive
          ? { borderWidth: 2, borderColor: colors.lightGreen }
          : { borderWidth: 1, margin: 1, borderColor: colors.lightGreen40 }
      }
    >
      {icon}
      <StationField label={label} stationName={station?.name} />
    </Box>
  </PressArea>
);

/** At least 60 high, more with large text. */
const StationField = ({ label, stationName = '' }: { label: string; stationName: string | undefined }) => (
  <Box flex={1} justifyContent="center" style={{ minHeight: 60, paddingRight: 44 }}>
    <Text variant="sm" color="dimGrey" aria-hidden>
      {label}
    </Text>
    <Text variant="md" numberOfLines={1}>
      {stationName}
    </Text>
  </Box>
);
