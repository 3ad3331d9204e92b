import { memo, useEffect, useState } from 'react';
import useSWR from 'swr';
import { Page } from '../../../components/layout/Page';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { isNonEmptyArray } from '../../../core/decoding/lists';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { DeviationEmptyIllustrator, DeviationList } from './DeviationList';
import { filterData } from './describeDeviations';
import { getDeviationSweden } from './trafficInfo';

/** Suspends until the first response. If a later request fails, the old list stays. */
export const DeviationScreenContent = memo(({ query }: { query: string }) => {
  useRerenderEvery(60_000); // for headings like "today"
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
    <Page
      tabIndex={0}
      paddingHorizontal={3}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {isNonEmptyArray(found) ? (
        <DeviationList infoItems={found} query={query} />
      ) : (
        <DeviationEmptyIllustrator isEmptySearch={isNonEmptyArray(data)} />
      )}
    </Page>
  );
});
