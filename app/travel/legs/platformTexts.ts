/*
 * Makes the words for track and platform available in the current language.
 */
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from './journeyWords';

export const platformTexts = createTextWithBundle({
  track: journeyWords.track,
  platform: journeyWords.platform,
});
