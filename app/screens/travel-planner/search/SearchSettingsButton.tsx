import { useAtomValue } from 'jotai';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { FilterOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { usePassengerSelectorButtonText } from '../../../travel/passengers/usePassengerSelectorButtonText';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import { useSearchTime } from '../../../travel/search/itinerary-context/useItineraries';
import { getDisplayTextPlaceInputSelection } from '../../../travel/search/placeInputSelection';
import { useIsSingleTripOrSelectingOutbound } from '../../../travel/search/roundTripSelections';
import { fromAtom, toAtom } from '../../../travel/search/searchAtoms';
import { searchFormTexts } from './searchFormTexts';
import { getDepartureSelectionText } from './settings/DepartureSelectionButton';

/** Shows the time and passengers of the search, and opens its settings. */
export function SearchSettingsButton({ onOpenSearchSettings }: { onOpenSearchSettings: () => void }) {
  const summary = [getDepartureSelectionText(useSearchTime()), usePassengerSelectorButtonText(false)];
  const direction = useDirectionText();
  // In landscape the place fields are hidden.
  if (useIsLandscape()) summary.unshift(direction);
  const hasLargeText = useHasLargeText();
  const moreOptions = searchFormTexts('filter_button_text');
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={`${moreOptions}: ${summary.join(', ')}`}
      feedback="dim"
      onPress={onOpenSearchSettings}
    >
      <Box
        flexDirection="row"
        flexWrap={hasLargeText ? 'wrap' : 'nowrap'}
        alignItems="center"
        minHeight={48}
        paddingHorizontal={3}
        paddingBottom={1}
        gap={1}
      >
        <Text variant="sm" color="darkTeal" {...(hasLargeText ? { maxWidth: '100%' } : { flex: 1, numberOfLines: 2 })}>
          {summary.join(', ')}
        </Text>
        <Box flexDirection="row" alignItems="center" gap={1}>
          <FilterOutline24Icon color="darkGrey" />
          <Text variant="sm">{moreOptions}</Text>
        </Box>
      </Box>
    </PressArea>
  );
}

function useDirectionText(): string {
  const from = getDisplayTextPlaceInputSelection(useAtomValue(fromAtom));
  const to = getDisplayTextPlaceInputSelection(useAtomValue(toAtom));
  return getFromAndToText(useIsSingleTripOrSelectingOutbound() ? { from, to } : { from: to, to: from });
}
