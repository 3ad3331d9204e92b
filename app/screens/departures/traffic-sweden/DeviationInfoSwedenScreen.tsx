import { useDeferredValue, useLayoutEffect, useState } from 'react';
import { Column } from '../../../components/layout/Column';
import { Page } from '../../../components/layout/Page';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { RemoteDataBoundary } from '../../../components/RemoteDataBoundary';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { DividerLine } from '../../../design-system/DividerLine';
import { IconButton } from '../../../design-system/IconButton';
import { SearchOutline24Icon } from '../../../design-system/icons';
import { SearchInput } from '../../../design-system/SearchInput';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { DeviationScreenContent } from './DeviationScreenContent';
import { deviationSwedenTexts as text } from './deviationSwedenTexts';

const analyticsEvents = createAnalyticsEvents('TRAFFIC_INFO_SWEDEN_OPEN_SEARCH_FIELD');

/** Disrupted trains in Sweden, with a search. */
export function DeviationInfoSwedenScreen() {
  const navigation = useNavigation();
  const isLandscape = useIsLandscape();
  const [query, setQuery] = useState('');
  // Deferred, so that typing stays responsive while the list updates.
  const sought = useDeferredValue(query);
  const [isSearchOpen, setIsSearchOpen] = useState(false);

  useLayoutEffect(() => {
    const toggleSearch = () => {
      if (!isSearchOpen) analyticsEvents.TRAFFIC_INFO_SWEDEN_OPEN_SEARCH_FIELD();
      setIsSearchOpen(!isSearchOpen);
    };
    navigation.setOptions({
      headerShadowVisible: !isSearchOpen,
      headerRight: () => (
        <IconButton
          variant="ghost"
          size="sm"
          color="darkTeal"
          icon={<SearchOutline24Icon />}
          accessibilityLabel={text('search')}
          accessibilityState={{ expanded: isSearchOpen }}
          marginRight={3}
          onPress={toggleSearch}
        />
      ),
    });
  }, [navigation, isSearchOpen]);

  return (
    <Box flex={1} backgroundColor="white">
      {isSearchOpen ? (
        <>
          <Column padding={2}>
            <SearchInput
              label={text('search_field_title')}
              value={query}
              onChange={setQuery}
              onReset={() => setQuery('')}
              autoCorrect={false}
              autoFocus
            />
          </Column>
          <DividerLine />
        </>
      ) : null}
      <RemoteDataBoundary
        dataKey={GlobalSWRKeys.DeviationSweden}
        waiting={<ContentLoader marginTop={isLandscape ? 10 : 12} />}
        failed={<DeviationsFailed />}
      >
        <DeviationScreenContent query={sought} />
      </RemoteDataBoundary>
    </Box>
  );
}

/** Pull-to-refresh retries. So does the return of the app or the network. */
const DeviationsFailed = () => (
  <Page refreshControl={<RefreshControl refreshing={false} onRefresh={retryFailedReads} />}>
    <StaticAlert variant="error" marginTop={4} marginBottom={3} marginHorizontal={3}>
      {text('deviation_failed_because_technical_error')}
    </StaticAlert>
  </Page>
);
