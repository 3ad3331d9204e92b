import { allowBackgroundSound } from '../../../platform/soundPlayer';

/** Registered as the player's background service. The player itself handles the remote controls. */
export const TrackPlayerService = (): Promise<void> => allowBackgroundSound();
