/** One element of a drawing. "theme" stands for the icon's colour, which is also the default for `fill`. */
export interface IconShape {
  type: 'path' | 'circle' | 'line' | 'rect' | 'g' | 'mask' | 'clipPath' | 'defs';
  d?: string;
  cx?: number;
  cy?: number;
  r?: number;
  x?: number;
  y?: number;
  x1?: number;
  y1?: number;
  x2?: number;
  y2?: number;
  width?: number;
  height?: number;
  transform?: string;
  fill?: string;
  fillRule?: 'evenodd';
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: 'round';
  strokeLinejoin?: 'round';
  /** Of a mask or clip path, unique within the icon. */
  id?: string;
  /** The id of the mask or clip path to apply. */
  mask?: string;
  clipPath?: string;
  shapes?: IconShape[];
}
