/** A point on a circle, for an angle in degrees: 0 is at the top, and angles grow clockwise. */
export function polarToCartesian(centreX: number, centreY: number, radius: number, angle: number) {
  const radians = ((angle - 90) * Math.PI) / 180;
  return { x: centreX + radius * Math.cos(radians), y: centreY + radius * Math.sin(radians) };
}

/** The SVG path of an arc, clockwise from one angle to the other. */
export function arc(x: number, y: number, radius: number, startAngle: number, endAngle: number): string {
  const end = polarToCartesian(x, y, radius, endAngle);
  const start = polarToCartesian(x, y, radius, startAngle);
  const isLarge = endAngle - startAngle > 180 ? '1' : '0';
  return ['M', end.x, end.y, 'A', radius, radius, 0, isLarge, 0, start.x, start.y].join(' ');
}
