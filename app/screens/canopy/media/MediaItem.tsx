import { useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import { commonButtonTexts } from '../../../components/buttons/commonButtonTexts';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { IconButton } from '../../../design-system/IconButton';
import { DeleteOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { renderDecimalNumber } from '../../../travel/leg-cards/renderDecimalNumber';
import { deleteContent } from './currentAudio';
import { cancelDownload, type DownloadState, download, downloadsAtom } from './downloads';
import type { LocalContent } from './localContent';
import { isSound, type Media } from './loyaltyMedia';
import { MediaIcon } from './MediaIcon';
import { mediaTexts as text } from './mediaTexts';

const BYTES = 1_000_000;

/** Description and size. Small files are shown as 0.1 MB. */
const getDetails = ({ description, sizeInBytes }: Media): string => {
  const size = sizeInBytes && text('megabytes')(renderDecimalNumber(Math.max(0.1, sizeInBytes / BYTES), 1));
  return [description, size].filter(Boolean).join(' · ');
};

interface MediaItemProps {
  media: Media;
  /** The downloaded file, if there is one. */
  content: LocalContent | undefined;
  onOpen: (content: LocalContent) => void;
}

/** A publication or recording, with the actions available now. */
export function MediaItem({ media, content, onOpen }: MediaItemProps) {
  const state = useAtomValue(downloadsAtom)[media.id];
  return (
    <Box backgroundColor="white" borderRadius="md" padding={2} gap={2}>
      <Box flexDirection="row" gap={2}>
        <MediaIcon type={media.type} />
        <Box flex={1}>
          <Text variant="md" fontWeight="bold">
            {media.title}
          </Text>
          <Text variant="sm">{getDetails(media)}</Text>
        </Box>
      </Box>
      {content ? <LocalActions content={content} onOpen={onOpen} /> : <DownloadActions media={media} state={state} />}
    </Box>
  );
}

const Actions = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="flex-end" gap={2}>
    {children}
  </Box>
);

function LocalActions({ content, onOpen }: Pick<MediaItemProps, 'onOpen'> & { content: LocalContent }) {
  const action = text(isSound(content) ? 'play' : 'read');
  return (
    <Actions>
      <IconButton
        variant="ghost"
        size="md"
        icon={<DeleteOutline24Icon />}
        accessibilityLabel={`${text('delete')} ${content.title}`}
        onPress={() => deleteContent(content)}
      />
      <Button
        variant="primary"
        size="sm"
        accessibilityLabel={`${action} ${content.title}`}
        onPress={() => onOpen(content)}
      >
        {action}
      </Button>
    </Actions>
  );
}

function DownloadActions({ media, state }: { media: Media; state: DownloadState | undefined }) {
  if (state?.type === 'running') {
    return (
      <Actions>
        <Progress title={media.title} share={state.share} />
        <Button
          variant="tertiary"
          size="sm"
          accessibilityLabel={`${text('cancel')}: ${text('downloading')(media.title)}`}
          onPress={() => cancelDownload(media.id)}
        >
          {text('cancel')}
        </Button>
      </Actions>
    );
  }
  const action = state ? commonButtonTexts('try_again') : text('download');
  return (
    <>
      {state ? (
        <Text variant="sm" color="red.600" accessibilityLiveRegion="polite">
          {text('download_failed')}
        </Text>
      ) : null}
      <Actions>
        <Button
          variant="secondary"
          size="sm"
          accessibilityLabel={`${action}: ${media.title}`}
          onPress={() => download(media)}
        >
          {action}
        </Button>
      </Actions>
    </>
  );
}

/** Download progress. If the total size is unknown, the bar stays at its initial width. */
const Progress = ({ title, share = 0 }: { title: string; share: number | undefined }) => (
  <Box
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={text('downloading')(title)}
    aria-valuemin={0}
    aria-valuemax={100}
    aria-valuenow={Math.round(share * 100)}
    flexGrow={1}
    minWidth={100}
    height={8}
    borderRadius="sm"
    backgroundColor="silver"
    overflow="hidden"
  >
    <Box height={8} borderRadius="sm" backgroundColor="primaryGreen" width={`${Math.max(4, share * 100)}%`} />
  </Box>
);
