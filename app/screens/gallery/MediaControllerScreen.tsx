/*
 * Shows the media buttons, first combined as a player and then by kind. One playing flag is shared
 * by the play and pause buttons, so pressing an enabled one switches the others too. The jump and
 * skip buttons get no handler and leave that flag alone.
 */
import { type ReactNode, useState } from 'react';
import { JumpButton } from '../../design-system/JumpButton';
import { PlayPauseButton } from '../../design-system/PlayPauseButton';
import { SkipButton } from '../../design-system/SkipButton';
import { Stack } from '../../design-system/Stack';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

/**
 * Wraps onto further lines when the buttons do not fit beside each other.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <Stack flexDirection="row" flexWrap="wrap" alignItems="center" spacing={2}>
    {children}
  </Stack>
);

export function MediaControllerScreen() {
  const [isPlaying, setIsPlaying] = useState(false);
  // Spread into each play and pause button. Props written after the spread win: the sample with a
  // trailing isPlaying keeps showing the playing state even when the flag is false, though
  // pressing it still toggles the flag for the rest. The disabled sample can put isDisabled before
  // the spread because this object has no such key.
  const shared = { isPlaying, onPress: () => setIsPlaying(!isPlaying) };
  return (
    <OrbelScreenContainer>
      <GallerySection title="Player">
        <Row>
          <SkipButton direction="previous" />
          <JumpButton direction="backward" />
          <PlayPauseButton colorScheme="green" {...shared} />
          <JumpButton direction="forward" />
          <SkipButton direction="next" />
        </Row>
      </GallerySection>
      <GallerySection title="Play and pause">
        <Row>
          <PlayPauseButton colorScheme="green" {...shared} />
          <Stack backgroundColor="darkTeal" borderRadius="sm" padding={1}>
            <PlayPauseButton colorScheme="white" {...shared} />
          </Stack>
          <PlayPauseButton colorScheme="green" isDisabled {...shared} />
          <PlayPauseButton colorScheme="green" {...shared} isPlaying />
          <PlayPauseButton colorScheme="green" size="sm" {...shared} />
        </Row>
      </GallerySection>
      <GallerySection title="Jump">
        <Row>
          <JumpButton direction="backward" />
          <JumpButton direction="forward" />
          <JumpButton direction="forward" isDisabled />
        </Row>
      </GallerySection>
      <GallerySection title="Skip">
        <Row>
          <SkipButton direction="previous" />
          <SkipButton direction="next" />
          <SkipButton direction="next" isDisabled />
        </Row>
      </GallerySection>
    </OrbelScreenContainer>
  );
}
