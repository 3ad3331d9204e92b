import { drawBarcode } from '../../../platform/drawBarcode';

/** The text of an SVG document with the code, which fills whatever size it gets. */
export function renderAztec(text: string, options?: object): string {
  const { count, shape } = drawBarcode('azteccode', text, options);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${count} ${count}"><path d="${shape}" fill="#000"/></svg>`;
}
