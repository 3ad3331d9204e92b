import { useEffect } from 'react';
import useSWR from 'swr';
import { Page } from '../../../components/layout/Page';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { downloadFailureTexts } from '../../../components/messages/mapAndMediaOfflineTexts';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { useUserId } from '../../../core/session/userIdAtom';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { useAllLocalContent } from './localContent';
import { fetchMedia, type Media } from './loyaltyMedia';
import { MediaItem } from './MediaItem';
import { mediaTexts as text } from './mediaTexts';
import { preloadReaders } from './preloadReaders';
import { SmallPlayer } from './SmallPlayer';
import { useOpenContent } from './useOpenContent';

/** Everything to read or listen to: downloaded or available for download. */
export function LocalMediaContent() {
  const { localContents } = useAllLocalContent();
  const { offered, isLoading, isRefreshing, hasFailed, refresh } = useOfferedMedia();
  const hasInternet = useHasInternet();
  const open = useOpenContent();
  useEffect(preloadReaders, []);

  const offeredNow = offered ?? [];
  const findContent = ({ id }: Media) => localContents.find((content) => content.id === id);
  // Downloads keep their place in the list. Those no longer offered come first and can still be opened.
  const items = [...localContents.filter(({ id }) => !offeredNow.some((media) => media.id === id)), ...offeredNow]
    .map((media) => ({ media, content: findContent(media) }))
    .filter(({ content }) => hasInternet || content);
  return (
    <Page
      backgroundColor="lightGrey"
      padding={3}
      gap={2}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      bar={<SmallPlayer />}
    >
      <Text variant="md">{text('introduction')}</Text>
      {hasInternet ? null : (
        <StaticAlert variant="info" accessibilityLiveRegion="polite">
          {downloadFailureTexts('no_internet')}
        </StaticAlert>
      )}
      {hasInternet && hasFailed ? (
        <LoadFailure
          heading={text('download_failed_header')}
          message={`${text('list_not_loaded')} ${text('title').toLowerCase()}. ${text('swipe_down')}`}
          onRetry={refresh}
        />
      ) : null}
      {items.map(({ media, content }) => (
        <MediaItem key={media.id} media={media} content={content} onOpen={open} />
      ))}
      {isLoading && hasInternet ? <ContentLoader /> : null}
      {items.length === 0 && !(hasInternet && (isLoading || hasFailed)) ? (
        <Text variant="md">{text(hasInternet ? 'nothing_there' : 'nothing_downloaded')}</Text>
      ) : null}
    </Page>
  );
}

function useOfferedMedia() {
  const userId = useUserId();
  const { data, error, isLoading, isValidating, mutate } = useSWR(userId && ['canopy-media', userId], fetchMedia, {
    suspense: false,
    shouldRetryOnError: false,
    revalidateOnMount: true,
  });
  return {
    offered: data,
    isLoading,
    isRefreshing: isValidating && !isLoading,
    hasFailed: error !== undefined && !isValidating,
    refresh: () => void mutate().catch(doNothingAndReturnUndefined),
  };
}
