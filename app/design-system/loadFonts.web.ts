import { Asset } from 'expo-asset';
import display from './fonts/TavoDisplay-Medium.ttf';
import light from './fonts/TavoSans-Light.ttf';
import regular from './fonts/TavoSans-Regular.ttf';
import bold from './fonts/TavoSans-Regular_bold.ttf';
import italic from './fonts/TavoSans-Regular_italic.ttf';

const face = (family: string, source: number, weight = 'normal', style = 'normal') =>
  `@font-face { font-family: "${family}"; font-weight: ${weight}; font-style: ${style}; font-display: swap;
    src: url("${Asset.fromModule(source).uri}") }`;

/** Tells the browser where the fonts are; texts show in the system's font until they have come. */
export function loadFonts(): void {
  const sheet = document.createElement('style');
  sheet.textContent = [
    face('TavoSans-Regular', regular),
    face('TavoSans-Regular', bold, 'bold'),
    face('TavoSans-Regular', italic, 'normal', 'italic'),
    face('TavoSans-RegularItalic', italic),
    face('TavoSans-Bold', bold),
    face('TavoSans-Light', light),
    face('TavoDisplay-Medium', display),
  ].join('\n');
  document.head.append(sheet);
}
