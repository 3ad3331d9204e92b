import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { LegMode } from './LegMode';

const text = createTextWithBundle({
  track: { no: 'Spor', sv: 'Spår', en: 'Track' },
  platform: { no: 'Plattform', sv: 'Plattform', en: 'Platform' },
});

/** Where a vehicle stops: "Spor 4" for trains, "Plattform B" for all others. */
export const getDisplayTextForDeparturePlatform = (mode: LegMode, platform: string): string =>
  `${text(mode === LegMode.TRAIN ? 'track' : 'platform')} ${platform}`;
