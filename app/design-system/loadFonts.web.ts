import { Asset } from 'expo-asset';
import display from './fonts/TavoDisplay-Medium.woff2';
import displayBold from './fonts/TavoDisplay-Medium_bold.woff2';
import light from './fonts/TavoSans-Light.woff2';
import regular from './fonts/TavoSans-Regular.woff2';
import bold from './fonts/TavoSans-Regular_bold.woff2';
import boldItalic from './fonts/TavoSans-Regular_bold_italic.woff2';
import italic from './fonts/TavoSans-Regular_italic.woff2';

/** Fallbacks for fonts first needed without a network. Otherwise the browser would use a serif font. */
const WITHOUT_NETWORK = ['Helvetica Neue', 'Arial', 'Roboto', 'Liberation Sans', 'DejaVu Sans']
  .map((font) => `local("${font}")`)
  .join(', ');

const face = (family: string, source: number, weight = 'normal', style = 'normal') =>
  `@font-face { font-family: "${family}"; font-weight: ${weight}; font-style: ${style}; font-display: block;
    src: url("${Asset.fromModule(source).uri}") format("woff2"), ${WITHOUT_NETWORK} }`;

/** Declares the fonts and loads those of the first screen while the app starts. */
export function loadFonts(): void {
  const sheet = document.createElement('style');
  sheet.textContent = [
    face('TavoSans-Regular', regular),
    face('TavoSans-Regular', bold, 'bold'),
    face('TavoSans-Regular', italic, 'normal', 'italic'),
    face('TavoSans-Regular', boldItalic, 'bold', 'italic'),
    face('TavoSans-RegularItalic', italic),
    face('TavoSans-Bold', bold),
    face('TavoSans-Light', light),
    face('TavoDisplay-Medium', display),
    face('TavoDisplay-Medium', displayBold, 'bold'),
  ].join('\n');
  document.head.append(sheet);
  for (const font of ['1em TavoSans-Regular', 'bold 1em TavoSans-Regular', '1em TavoDisplay-Medium']) {
    document.fonts.load(font).catch(() => {}); // texts then show in the system's font
  }
}
