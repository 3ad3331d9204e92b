/*
 * Gives one text in Norwegian, Swedish and English, about a walk whose starting place and duration
 * the caller puts in.
 */
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const journeyModalTexts = createTextWithBundle({
  walk_from: {
    no: (place: string, duration: string) => `Gå fra ${place} i ${duration}`,
    sv: (place: string, duration: string) => `Gå från ${place} i ${duration}`,
    en: (place: string, duration: string) => `Walk from ${place} for ${duration}`,
  },
});
