import { useIsLandscape } from '../../../components/layout/useOrientation';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import type { SearchContentState } from './contentStateSelector';
import { PlaceFields } from './PlaceFields';
import { ScrollViewAnimatedHeader } from './ScrollViewAnimatedHeader';
import { SearchSettingsButton } from './SearchSettingsButton';

const analyticsEvents = createAnalyticsEvents('TP_SEARCH_SETTINGS_BUTTON_CLICKED');

interface SearchFormProps {
  searchContentState: SearchContentState['type'];
  /** Whether the screen has come to rest, so that the keyboard may open. */
  isNavigationCompleted: boolean;
  onOpenSearchSettings: (isOpen: boolean) => void;
}

export function SearchForm({ searchContentState, isNavigationCompleted, onOpenSearchSettings }: SearchFormProps) {
  const hasResults = searchContentState === 'itinerary-results-content-state';
  const isLandscape = useIsLandscape();
  return (
    <ScrollViewAnimatedHeader key={String(isLandscape)} isScrollAnimationEnabled={hasResults}>
      {!isLandscape && <PlaceFields hasResults={hasResults} isNavigationCompleted={isNavigationCompleted} />}
      {hasResults && (
        <SearchSettingsButton
          onOpenSearchSettings={() => {
            analyticsEvents.TP_SEARCH_SETTINGS_BUTTON_CLICKED();
            onOpenSearchSettings(true);
          }}
        />
      )}
    </ScrollViewAnimatedHeader>
  );
}
