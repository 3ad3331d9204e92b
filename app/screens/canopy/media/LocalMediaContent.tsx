import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import useSWR from 'swr';
import { contentWidth } from '../../../components/layout/contentWidth';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { downloadFailureTexts } from '../../../components/messages/downloadFailureTexts';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { useUserId } from '../../../core/session/userIdAtom';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { useTheme } from '../../../design-system/OrbelProvider';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { useAllLocalContent } from './localContent';
import { fetchMedia, type Media } from './loyaltyMedia';
import { MediaItem } from './MediaItem';
import { mediaTexts as text } from './mediaTexts';
import { preloadReaders } from './preloadReaders';
import { SmallPlayer } from './SmallPlayer';
import { useOpenContent } from './useOpenContent';

/** All papers and sound, on the phone or to be downloaded. */
export function LocalMediaContent() {
  const { colors } = useTheme();
  const { left, right } = useSafeAreaInsets();
  const { localContents } = useAllLocalContent();
  const { offered, isLoading, isRefreshing, hasFailed, refresh } = useOfferedMedia();
  const hasInternet = useHasInternet();
  const open = useOpenContent();
  useEffect(preloadReaders, []);

  const offeredNow = offered ?? [];
  const findContent = ({ id }: Media) => localContents.find((content) => content.id === id);
  // What is downloaded stays in its place. What is no longer offered can still be read.
  const items = [...localContents.filter(({ id }) => !offeredNow.some((media) => media.id === id)), ...offeredNow]
    .map((media) => ({ media, content: findContent(media) }))
    .filter(({ content }) => hasInternet || content);
  return (
    <Box flex={1} backgroundColor="lightGrey">
      <ScrollView
        style={{ backgroundColor: colors.lightGrey }}
        contentContainerStyle={{ paddingLeft: left, paddingRight: right }}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      >
        <Box padding={3} gap={2} style={contentWidth}>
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
        </Box>
      </ScrollView>
      <SmallPlayer />
    </Box>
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
