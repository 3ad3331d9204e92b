import { memo } from 'react';
import { Column } from '../../../components/layout/Column';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import type { SearchContentState } from './contentStateSelector';
import { PlaceFields } from './PlaceFields';
import { ScrollViewAnimatedHeader } from './ScrollViewAnimatedHeader';
import { SearchSettingsButton } from './SearchSettingsButton';

const analyticsEvents = createAnalyticsEvents('TP_SEARCH_SETTINGS_BUTTON_CLICKED');

interface SearchFormProps {
  searchContentState: SearchContentState['type'];
  /** Whether the transition to the screen has finished, so that the keyboard may open. */
  isNavigationCompleted: boolean;
  onOpenSearchSettings: (isOpen: boolean) => void;
}

/** Memoised, so that it doesn't re-render when another screen opens over it. */
export const SearchForm = memo(function SearchForm({
  searchContentState,
  isNavigationCompleted,
  onOpenSearchSettings,
}: SearchFormProps) {
  const hasResults = searchContentState === 'itinerary-results-content-state';
  const isLandscape = useIsLandscape();
  return (
    <ScrollViewAnimatedHeader key={String(isLandscape)} isScrollAnimationEnabled={hasResults}>
      {/* On a phone in landscape, the fields make room for the results. */}
      {!(isLandscape && hasResults) && (
        <Column>
          <PlaceFields hasResults={hasResults} isNavigationCompleted={isNavigationCompleted} />
        </Column>
      )}
      {hasResults && (
        <Column>
          <SearchSettingsButton
            onOpenSearchSettings={() => {
              analyticsEvents.TP_SEARCH_SETTINGS_BUTTON_CLICKED();
              onOpenSearchSettings(true);
            }}
          />
        </Column>
      )}
    </ScrollViewAnimatedHeader>
  );
});
