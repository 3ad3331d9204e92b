/*
 * Holds the gallery's translated name in Norwegian, Swedish and English.
 */
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const galleryTexts = createTextWithBundle({
  orbel_components: { no: 'Orbel komponenter', sv: 'Orbel komponenter', en: 'Orbel components' },
});
