import { allowBackgroundSound } from '../../../platform/soundPlayer';

/** The player's background service. Its remote controls are those of the sound that plays. */
export const TrackPlayerService = (): Promise<void> => allowBackgroundSound();
