import type { ReactNode } from 'react';
import { Page } from '../../components/layout/Page';
import { LoadFailure } from '../../components/messages/LoadFailure';
import { RemoteDataBoundary } from '../../components/RemoteDataBoundary';
import { retryFailedReads } from '../../core/remoteData/failedReads';
import { GlobalSWRKeys } from '../../core/remoteData/GlobalSWRKeys';
import { ContentLoader } from '../../design-system/ContentLoader';
import { favoriteTexts } from './favoriteTexts';

/** Shows a loader or an error until the favourites have loaded. */
export const FavoritesBoundary = ({ children }: { children: ReactNode }) => (
  <RemoteDataBoundary
    dataKey={GlobalSWRKeys.Favorites}
    waiting={<ContentLoader flex={1} justifyContent="center" />}
    failed={
      <Page backgroundColor="transparent" padding={3}>
        <LoadFailure message={favoriteTexts('fetching_favorites_error')} onRetry={retryFailedReads} />
      </Page>
    }
  >
    {children}
  </RemoteDataBoundary>
);
