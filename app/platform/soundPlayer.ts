import type { AudioPlayer, AudioStatus } from 'expo-audio';
import { startPlaybackService } from './playbackService';

/** Only loaded when something is played: the import fails if the host lacks the native module. */
export const loadSoundPlayer = () => import('expo-audio');

export type SoundStatus = Pick<AudioStatus, 'currentTime' | 'duration' | 'playing' | 'didJustFinish' | 'error'>;

/** A sound that keeps playing in the background, with its title and controls on the lock screen. */
export interface Sound {
  play(): void;
  /** Also lets other apps play again. */
  pause(): void;
  seekTo(seconds: number): Promise<void>;
  getStatus(): Pick<AudioPlayer, 'currentTime' | 'duration'>;
  /** Stops the sound and frees its memory. */
  remove(): void;
}

interface SoundOptions {
  title: string;
  artist: string;
  /** Seconds skipped by the buttons on the lock screen. */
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
      player.release(); // `remove` would forget the player without stopping it
    },
  };
}

/** Lets sound play while the phone is muted or locked, and pauses other apps' sound. */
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
