import { LegMode } from './LegMode';
import { platformTexts } from './platformTexts';

/** Where a vehicle stops: "Spor 4" for trains, "Plattform B" for all others. */
export const getDisplayTextForDeparturePlatform = (mode: LegMode, platform: string): string =>
  `${platformTexts(mode === LegMode.TRAIN ? 'track' : 'platform')} ${platform}`;
