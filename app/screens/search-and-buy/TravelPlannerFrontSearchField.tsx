import { fieldCorners } from '../../components/fields/fieldCorners';
import { contentWidth } from '../../components/layout/contentWidth';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { Box } from '../../design-system/Box';
import { loaderText } from '../../design-system/designSystemTexts';
import { ColorInlineLoader } from '../../design-system/InlineLoaders';
import { DepartureFill24Icon, DestinationFill24Icon } from '../../design-system/icons';
import { getPlaceSearchQuery } from '../../travel/search/placeInputSelection';
import { PlaceSearchContent } from '../places/place-search/PlaceSearchContent';
import { InputFieldContainer } from '../travel-planner/search/InputFieldContainer';
import { searchFormTexts } from '../travel-planner/search/searchFormTexts';
import { type BeginSearch, useFrontSearch } from './useFrontSearch';

/** The fields for start and destination. The search starts when both are known. */
export function TravelPlannerFrontSearchField({ onToAndFromSelected }: { onToAndFromSelected: BeginSearch }) {
  const isLandscape = useIsLandscape();
  const search = useFrontSearch(onToAndFromSelected);
  const { activeField, setActiveField } = search;
  const { from, to } = search.selections;
  return (
    <Box backgroundColor="seaMist" flexShrink={1} flexGrow={activeField ? 1 : 0}>
      <Box style={contentWidth} paddingHorizontal={3} paddingVertical={isLandscape ? 1 : 2}>
        <Box
          backgroundColor="white"
          overflow="hidden"
          flexDirection={isLandscape ? 'row' : 'column'}
          style={[fieldCorners.top, fieldCorners.bottom]}
        >
          <InputFieldContainer
            placeSelection={from}
            onChange={(selection) => search.type('from', selection)}
            placeholder={searchFormTexts('travel_from')}
            icon={<DepartureFill24Icon color="pine" />}
            isTopField={!isLandscape}
            style={isLandscape ? [fieldCorners.left, { flex: 1 }] : fieldCorners.top}
            autofocus={activeField === 'from'}
            onFocus={() => setActiveField('from')}
          />
          <InputFieldContainer
            placeSelection={to}
            onChange={(selection) => search.type('to', selection)}
            placeholder={searchFormTexts('travel_to')}
            icon={<DestinationFill24Icon color="pine" />}
            style={isLandscape ? [fieldCorners.right, { flex: 1 }] : fieldCorners.bottom}
            autofocus={activeField === 'to'}
            onFocus={() => setActiveField('to')}
          />
        </Box>
      </Box>
      {activeField && (
        <Box flex={1} backgroundColor="white">
          {search.isOpening ? (
            <Box accessible accessibilityLiveRegion="polite" accessibilityLabel={loaderText('loading')}>
              <ColorInlineLoader height={120} />
            </Box>
          ) : (
            <PlaceSearchContent
              query={getPlaceSearchQuery(activeField, from, to)}
              currentField={activeField}
              onPlaceSelected={search.choose}
              onFromAndToSelected={search.finish}
            />
          )}
        </Box>
      )}
    </Box>
  );
}
