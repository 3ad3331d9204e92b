import { createTextWithBundle } from '../core/texts/createTextWithBundle';

export const loaderText = createTextWithBundle({ loading: { no: 'Laster', sv: 'Laddar', en: 'Loading' } });
