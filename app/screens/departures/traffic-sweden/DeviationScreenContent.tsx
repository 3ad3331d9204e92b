import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import useSWR from 'swr';
import { contentWidth } from '../../../components/layout/contentWidth';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { isNonEmptyArray } from '../../../core/decoding/lists';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { DeviationEmptyIllustrator, DeviationList } from './DeviationList';
import { filterData } from './deviationRules';
import { getDeviationSweden } from './trafficInfo';

/** Waits for the first list; a later one that fails to come leaves the last. */
export function DeviationScreenContent({ query }: { query: string }) {
  useRedraw(60_000); // its headings tell today from other days
  const { data, mutate } = useSWR(GlobalSWRKeys.DeviationSweden, getDeviationSweden, { suspense: true });
  const [isRefreshing, setIsRefreshing] = useState(false);
  useEffect(() => {
    mutate().catch(doNothingAndReturnUndefined);
  }, [mutate]);
  const refresh = async () => {
    setIsRefreshing(true);
    await mutate().catch(doNothingAndReturnUndefined);
    setIsRefreshing(false);
  };
  const found = filterData(data, query);
  return (
    <ScrollView
      tabIndex={0}
      contentContainerStyle={{ flexGrow: 1 }}
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      <SafeAreaBox safeEdges={['left', 'right', 'bottom']} flexGrow={1} style={contentWidth}>
        <Box flexGrow={1} paddingHorizontal={3}>
          {isNonEmptyArray(found) ? (
            <DeviationList infoItems={found} query={query} />
          ) : (
            <DeviationEmptyIllustrator isEmptySearch={isNonEmptyArray(data)} />
          )}
        </Box>
      </SafeAreaBox>
    </ScrollView>
  );
}
