import { randomUUID } from 'node:crypto';
import { extname } from 'node:path';
import type { Engine } from './engine.ts';
import type { Outside } from './expoModules.ts';
import type { Memory } from './memory.ts';
import { SharedObject } from './sharedObject.ts';
import type { System } from './specs.ts';

/** In a WAV file: size of the header, and position of the bytes per second. */
const [HEADER, RATE] = [44, 28];

/** Imitates the native half of `expo-audio`. Plays files on the phone for their real duration. */
export function createAudioModule(
  system: System,
  { bring, call }: Engine,
  { files }: Memory,
  { sounds, isInFront }: Outside,
): object {
  let mode = { shouldPlayInBackground: false };

  class AudioPlayer extends SharedObject {
    readonly id = randomUUID();
    readonly uri: string;
    readonly interval: number;
    duration = 0;
    private from = 0;
    private since = 0;
    private timer: NodeJS.Timeout | undefined;

    constructor({ uri }: { uri: string }, interval: number) {
      super();
      this.uri = uri;
      this.interval = interval;
      setTimeout(() => this.load());
    }

    get playing() {
      return sounds.has(this);
    }

    get currentTime() {
      return this.playing ? Math.min(this.duration, this.from + (Date.now() - this.since) / 1000) : this.from;
    }

    play() {
      this.since = Date.now();
      sounds.add(this);
      this.follow();
    }

    pause() {
      this.from = this.currentTime;
      clearTimeout(this.timer);
      sounds.delete(this);
      this.tell();
    }

    seekTo(seconds: number) {
      this.from = seconds;
      this.since = Date.now();
      this.tell();
      return bring(Promise.resolve());
    }

    setActiveForLockScreen() {}
    clearLockScreenControls() {}
    /** The module forgets the player, but the sound goes on. */
    remove() {}

    override release() {
      this.listeners.clear();
      this.pause();
    }

    private load() {
      const file = files.get(this.uri);
      // iPhones recognise a file's type by its name.
      if (!file || (system === 'ios' && !extname(this.uri))) return this.tell({ error: 'Cannot Open' });
      this.duration = (file.length - HEADER) / file.readUInt32LE(RATE);
      this.tell();
    }

    private follow() {
      this.tell();
      this.timer = setTimeout(() => {
        const hasEnded = this.duration > 0 && this.currentTime >= this.duration;
        if (!hasEnded && (isInFront() || mode.shouldPlayInBackground)) return this.follow();
        this.pause();
        if (hasEnded) this.tell({ didJustFinish: true });
      }, this.interval);
    }

    private tell(change?: { error?: string; didJustFinish?: boolean }) {
      const { currentTime, duration, playing } = this;
      const status = { currentTime, duration, playing, didJustFinish: false, error: null, ...change };
      setTimeout(() => call(() => this.emit('playbackStatusUpdate', bring(status))));
    }
  }

  return {
    AudioPlayer,
    async setAudioModeAsync(wanted: typeof mode) {
      mode = wanted;
    },
  };
}
