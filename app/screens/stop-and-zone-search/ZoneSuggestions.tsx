import { ScrollView } from 'react-native';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { useTheme } from '../../design-system/OrbelProvider';
import type { AutosuggestPlace } from '../../travel/places/selectablePlace';
import { SearchSectionHeader } from '../places/suggestions/SearchSectionHeader';
import { stopSearchTexts as text } from './stopSearchTexts';
import { mapFromZoneToAutosuggestPlace, type TariffZone } from './tariffZones';

interface ZoneSuggestionsProps {
  zones: TariffZone[];
  onZoneSelected: (zone: AutosuggestPlace) => void;
}

/** The zones, for travellers who know them by name. */
export function ZoneSuggestions({ zones, onZoneSelected }: ZoneSuggestionsProps) {
  const { spacing } = useTheme();
  if (zones.length === 0) return null;
  return (
    <Box marginBottom={1}>
      <SearchSectionHeader title={text('zones')} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: spacing[3], paddingVertical: spacing[1], gap: spacing[1.5] }}
      >
        {zones.map((zone) => (
          <Button
            key={zone.id}
            variant="tertiary"
            size="sm"
            onPress={() => onZoneSelected(mapFromZoneToAutosuggestPlace(zone))}
          >
            {zone.name}
          </Button>
        ))}
      </ScrollView>
    </Box>
  );
}
