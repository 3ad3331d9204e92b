import { drawBarcode } from '../../../platform/drawBarcode';

/** Returns the code as an SVG document that scales to any size. */
function renderBarcode(...code: Parameters<typeof drawBarcode>): string {
  const { count, shape } = drawBarcode(...code);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${count} ${count}"><path d="${shape}" fill="#000"/></svg>`;
}

export const renderAztec = (text: string, options?: object) => renderBarcode('azteccode', text, options);
export const renderQR = (text: string, options?: object) => renderBarcode('qrcode', text, options);
