import { nativeSdk } from './nativeSdk';
import type { PlaybackService } from './types';

const absent: PlaybackService = { register: () => {} };

const sdk = nativeSdk('TavoTrackPlayer', () => absent, absent);

/** The audio player asks for its background service when it first plays. */
export const registerPlaybackService = (createService: () => Promise<void>): void => sdk.register(createService);
