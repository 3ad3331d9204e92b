import { useAtomValue } from 'jotai';
import { Column } from '../../../components/layout/Column';
import { useBottomInset } from '../../../components/layout/useBottomInset';
import { Box } from '../../../design-system/Box';
import { LARGEST_IN_BAR } from '../../../design-system/base/useTextGrowth';
import { CloseButton } from '../../../design-system/CloseButton';
import { JumpButton } from '../../../design-system/JumpButton';
import { PlayPauseButton } from '../../../design-system/PlayPauseButton';
import { Text } from '../../../design-system/Text';
import { currentAudioAtom, jump, stopPlaying, togglePlaying } from './currentAudio';
import { mediaTexts as text } from './mediaTexts';
import type { PlayBarProps } from './PlayBarProps';

const toClock = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;

/** Title, progress and controls of the current recording. If nothing plays, only the safe area remains. */
export function SmallPlayer({ isPlayBarOnHomeScreen = false }: PlayBarProps) {
  const audio = useAtomValue(currentAudioAtom);
  const bottom = useBottomInset();
  const room = isPlayBarOnHomeScreen ? 0 : bottom;
  if (!audio) return <Box style={{ height: room }} />;
  const { content, isPlaying, position, duration } = audio;
  return (
    <Box backgroundColor="white" style={{ paddingBottom: room }}>
      <Column flexDirection="row" flexWrap="wrap" alignItems="center" gap={1} paddingHorizontal={3} paddingVertical={1}>
        <Box flexGrow={1} flexBasis={100} flexShrink={1}>
          <Text variant="sm" fontWeight="bold" numberOfLines={1} maxFontSizeMultiplier={LARGEST_IN_BAR}>
            {content.title}
          </Text>
          <Text variant="sm">{`${toClock(position)}${duration > 0 ? ` / ${toClock(duration)}` : ''}`}</Text>
        </Box>
        <Box flexDirection="row" alignItems="center" gap={1}>
          <JumpButton direction="backward" onPress={() => jump('backward')} />
          <PlayPauseButton size="sm" colorScheme="green" isPlaying={isPlaying} onPress={togglePlaying} />
          <JumpButton direction="forward" onPress={() => jump('forward')} />
          <CloseButton size="sm" color="darkGrey" accessibilityLabel={text('stop')} onPress={stopPlaying} />
        </Box>
      </Column>
    </Box>
  );
}
