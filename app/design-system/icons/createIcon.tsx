import { type ComponentRef, createElement, type ReactNode, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, ClipPath, Defs, G, Line, Mask, Path, Rect } from 'react-native-svg';
import { Box, type BoxProps } from '../Box';
import { useTheme } from '../OrbelProvider';
import type { IconShape } from './IconShape';

export interface IconProps extends Omit<BoxProps, 'color' | 'height' | 'ref' | 'width'> {
  /** A theme colour name. */
  color?: string | undefined;
  width?: number | undefined;
  height?: number | undefined;
  /** Reaches the drawing, not the box around it. */
  ref?: Ref<ComponentRef<typeof Svg>>;
}

/** Drawn for a colour name that the theme lacks. */
const UNKNOWN_COLOR = '#2B2B2C';
const ELEMENTS = {
  path: Path,
  circle: Circle,
  line: Line,
  rect: Rect,
  g: G,
  mask: Mask,
  clipPath: ClipPath,
  defs: Defs,
};

/**
 * An icon component. A drawing given as text is one even-odd path in the icon's colour; an icon that isn't scaled keeps
 * its natural size in the top left corner.
 */
export function createIcon(
  name: string,
  defaultWidth: number,
  defaultHeight: number,
  drawing: string | readonly IconShape[],
  isScaled = true,
) {
  const shapes: readonly IconShape[] =
    typeof drawing === 'string' ? [{ type: 'path', d: drawing, fillRule: 'evenodd' }] : drawing;

  // biome-ignore lint/correctness/noComponentHookFactories: called once an icon, when its module loads
  function Icon({ color = 'darkGrey', width, height, ref, ...props }: IconProps) {
    const colors: Record<string, string> = useTheme().colors;
    const iconColor = Object.hasOwn(colors, color ?? '') ? (colors[color] ?? UNKNOWN_COLOR) : UNKNOWN_COLOR;
    const own = Array.isArray(props.style) ? undefined : StyleSheet.flatten(props.style);
    return (
      <Box {...props}>
        <Svg
          ref={ref}
          width={(own?.width as number | undefined) ?? width ?? defaultWidth}
          height={(own?.height as number | undefined) ?? height ?? defaultHeight}
          {...(isScaled && { viewBox: `0 0 ${defaultWidth} ${defaultHeight}` })}
          fill="none"
        >
          {shapes.map((shape, index) => drawShape(shape, index, name, iconColor))}
        </Svg>
      </Box>
    );
  }
  Icon.displayName = name;
  return Icon;
}

// A page in a browser shares its ids among all drawings, so each carries the icon's name.
function drawShape(shape: IconShape, key: number, name: string, iconColor: string): ReactNode {
  const { type, shapes, id, mask, clipPath, fill, stroke, ...attributes } = shape;
  const isPainted = type === 'path' || type === 'circle' || type === 'rect';
  const paint = (given: string | undefined) => (given === 'theme' ? iconColor : given);
  const props = {
    ...attributes,
    key,
    ...(id && { id: `${name}-${id}` }),
    ...(mask && { mask: `url(#${name}-${mask})` }),
    ...(clipPath && { clipPath: `url(#${name}-${clipPath})` }),
    ...(fill ? { fill: paint(fill) } : isPainted && !stroke && { fill: iconColor }),
    ...(stroke && { stroke: paint(stroke) }),
  };
  return createElement(
    ELEMENTS[type] as typeof G,
    props,
    shapes?.map((inner, index) => drawShape(inner, index, name, iconColor)),
  );
}
