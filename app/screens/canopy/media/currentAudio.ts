import { trackLatestRequest } from '../../../core/lifecycle/latestRequest';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { appStore } from '../../../core/state/appStore';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { openSound, type Sound, type SoundStatus } from '../../../platform/soundPlayer';
import { mediaFiles } from '../../../platform/userFiles';
import { canopyRules } from '../canopyRules';
import { type LocalContent, openContent, removeContent, tellThatItCannotBeOpened } from './localContent';

interface CurrentAudio {
  content: LocalContent;
  isPlaying: boolean;
  /** In seconds. */
  position: number;
  /** In seconds; 0 until known. */
  duration: number;
}

/** The recording in the small player; null if nothing has been played. */
export const currentAudioAtom = createAtom<CurrentAudio | null>({
  key: GlobalStateKeys.CurrentlyPlayingAudio,
  owner: 'traveller',
  default: null,
});

let sound: (Sound & { address: string }) | undefined;
/** Prevents a sound that opens late from playing over the next one. */
const latestRequest = trackLatestRequest();
/** On iOS, the position may be slightly before the end when a sound finishes. */
let hasEnded = false;

function follow(status: SoundStatus): void {
  if (status.didJustFinish || status.playing) hasEnded = status.didJustFinish;
  appStore.set(
    currentAudioAtom,
    (current) =>
      current && {
        ...current,
        isPlaying: status.playing && !status.didJustFinish,
        position: status.currentTime,
        duration: status.duration,
      },
  );
}

function free(): void {
  sound?.remove();
  if (sound) mediaFiles.release(sound.address);
  sound = undefined;
}

function forgetCurrent(): void {
  latestRequest.end();
  hasEnded = false;
  free();
  appStore.set(currentAudioAtom, null);
}

export function stopPlaying(): void {
  sound?.pause();
  forgetCurrent();
}

/** Plays a recording from the start. */
export async function playContent(content: LocalContent): Promise<void> {
  forgetCurrent(); // not `stopPlaying`: its pause would release the audio session while the next sound starts
  const isNewest = latestRequest.begin();
  const address = await openContent(content);
  if (!address) return;
  const metadata = { title: content.title, artist: content.description, jump: canopyRules.secondsOfJump };
  try {
    const opened = await openSound(address, metadata, (status) => {
      if (!isNewest()) return;
      follow(status);
      if (status.error) fail(content, status.error);
    });
    if (!isNewest()) {
      opened.remove();
      mediaFiles.release(address);
      return;
    }
    sound = { ...opened, address };
    appStore.set(currentAudioAtom, { content, isPlaying: true, position: 0, duration: 0 });
    sound.play();
  } catch (error) {
    mediaFiles.release(address);
    if (isNewest()) fail(content, String(error));
  }
}

function fail({ id }: LocalContent, error: string): void {
  remoteLogger.warn(LogSource.LOYALTY_PROGRAM, 'Playing media failed', { id, error });
  stopPlaying();
  tellThatItCannotBeOpened();
}

/** Pauses or resumes. After the end it starts again. */
export async function togglePlaying(): Promise<void> {
  const current = appStore.get(currentAudioAtom);
  if (!current || !sound) return;
  if (current.isPlaying) {
    sound.pause();
    // Browsers don't report a pause after the end.
    appStore.set(currentAudioAtom, { ...current, isPlaying: false });
    return;
  }
  const { currentTime, duration } = sound.getStatus();
  if (hasEnded || (duration > 0 && currentTime >= duration)) await sound.seekTo(0);
  sound?.play();
}

export async function jump(direction: 'forward' | 'backward'): Promise<void> {
  if (!sound) return;
  hasEnded = false;
  const { currentTime, duration } = sound.getStatus();
  const wanted = currentTime + (direction === 'forward' ? canopyRules.secondsOfJump : -canopyRules.secondsOfJump);
  await sound.seekTo(Math.max(0, duration > 0 ? Math.min(wanted, duration) : wanted));
}

/** Deletes the file, and stops it if it is playing. */
export function deleteContent(content: LocalContent): void {
  if (appStore.get(currentAudioAtom)?.content.id === content.id) stopPlaying();
  removeContent(content);
}
