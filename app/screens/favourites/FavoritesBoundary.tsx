import type { ReactNode } from 'react';
import { RemoteDataBoundary } from '../../components/RemoteDataBoundary';
import { retryFailedReads } from '../../core/remoteData/failedReads';
import { GlobalSWRKeys } from '../../core/remoteData/GlobalSWRKeys';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { ContentLoader } from '../../design-system/ContentLoader';
import { StaticAlert } from '../../design-system/StaticAlert';
import { stationTexts } from '../../travel/stations/stationTexts';
import { favoriteTexts } from './favoriteTexts';

/** For the screens that can't show anything before the favourites have come. */
export const FavoritesBoundary = ({ children }: { children: ReactNode }) => (
  <RemoteDataBoundary
    dataKey={GlobalSWRKeys.Favorites}
    waiting={
      <Box flex={1} justifyContent="center">
        <ContentLoader />
      </Box>
    }
    failed={
      <Box padding={3} gap={2}>
        <StaticAlert variant="error">{favoriteTexts('fetching_favorites_error')}</StaticAlert>
        <Button variant="secondary" size="md" onPress={retryFailedReads}>
          {stationTexts('try_again')}
        </Button>
      </Box>
    }
  >
    {children}
  </RemoteDataBoundary>
);
