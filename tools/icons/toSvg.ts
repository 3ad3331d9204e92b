import type { IconShape } from '../../app/design-system/icons/IconShape.ts';
import type { Icon } from './motif.ts';

const ATTRIBUTES: Record<string, string> = {
  fillRule: 'fill-rule',
  strokeWidth: 'stroke-width',
  strokeLinecap: 'stroke-linecap',
  strokeLinejoin: 'stroke-linejoin',
};

/** An icon as SVG text in the colour of the text around it. */
export function toSvg(icon: Icon, size = icon.width, className = ''): string {
  const { width, height, name, shapes } = icon;
  const body = shapes.map((shape) => draw(shape, name)).join('');
  const box = `viewBox="0 0 ${width} ${height}" width="${size}" height="${(size * height) / width}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" class="${className}" ${box} fill="none"><title>${name}</title>${body}</svg>`;
}

function draw({ type, shapes = [], id, mask, clipPath, ...rest }: IconShape, name: string): string {
  const isPainted = type === 'path' || type === 'circle' || type === 'rect';
  const attributes = {
    ...(isPainted && !rest.fill && !rest.stroke && { fill: 'theme' }),
    ...rest,
    ...(id && { id: `${name}-${id}` }),
    ...(mask && { mask: `url(#${name}-${mask})` }),
    ...(clipPath && { 'clip-path': `url(#${name}-${clipPath})` }),
  };
  const text = Object.entries(attributes)
    .map(([key, value]) => `${ATTRIBUTES[key] ?? key}="${value === 'theme' ? 'currentColor' : value}"`)
    .join(' ');
  return `<${type} ${text}>${shapes.map((shape) => draw(shape, name)).join('')}</${type}>`;
}
