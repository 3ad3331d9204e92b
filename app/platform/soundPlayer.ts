import type { AudioPlayer, AudioStatus } from 'expo-audio';
import { startPlaybackService } from './playbackService';

/** Loaded when there is something to play: on a phone whose host lacks the native part, its import fails. */
export const loadSoundPlayer = () => import('expo-audio');

export type SoundStatus = Pick<AudioStatus, 'currentTime' | 'duration' | 'playing' | 'didJustFinish' | 'error'>;

/** One sound. It goes on in the background, with its name and its controls on the locked phone. */
export interface Sound {
  play(): void;
  /** Other apps get their sound back. */
  pause(): void;
  seekTo(seconds: number): Promise<void>;
  getStatus(): Pick<AudioPlayer, 'currentTime' | 'duration'>;
  /** Stops and frees it. */
  remove(): void;
}

interface SoundOptions {
  title: string;
  artist: string;
  /** Seconds that the buttons on the locked phone jump. */
  jump: number;
}

export async function openSound(
  uri: string,
  { jump, ...metadata }: SoundOptions,
  onStatus: (status: SoundStatus) => void,
): Promise<Sound> {
  const { createAudioPlayer } = await loadSoundPlayer();
  await startPlaybackService();
  const player = createAudioPlayer({ uri });
  const subscription = player.addListener('playbackStatusUpdate', onStatus);
  player.setActiveForLockScreen(true, metadata, {
    showSeekForward: true,
    showSeekBackward: true,
    seekForwardIntervalSeconds: jump,
    seekBackwardIntervalSeconds: jump,
  });
  return {
    play: () => player.play(),
    pause: () => player.pause(),
    seekTo: (seconds) => player.seekTo(seconds),
    getStatus: () => player,
    remove: () => {
      subscription.remove();
      player.clearLockScreenControls();
      player.release(); // `remove` only forgets the player, which then plays on
    },
  };
}

/** Sound is heard although the phone is silent or locked; other sound makes room for it. */
export async function allowBackgroundSound(): Promise<void> {
  const { setAudioModeAsync } = await loadSoundPlayer();
  await setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: 'doNotMix',
    allowsRecording: false,
    shouldRouteThroughEarpiece: false,
  });
}
