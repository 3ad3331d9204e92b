import { isUsingNorwegianLanguage } from '../../../core/texts/currentLanguage';

/** Day and month as the language writes them: only Norwegian has a point after the day. */
export const getDayFormat = () => (isUsingNorwegianLanguage() ? 'DD. MMMM' : 'D MMMM');
