import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { useTheme } from '../../design-system/OrbelProvider';
import { colors } from '../colors';

interface DashedLineProps extends ViewProps {
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  /** A name from the theme or any other colour. */
  dashColor?: string;
  dashStyle?: { borderRadius?: number };
}

/** A horizontal dashed line, or a vertical one if `style` is tall and narrow. */
export function DashedLine({
  dashGap = 3,
  dashLength = 2,
  dashThickness = 1,
  dashColor = colors.blueGrey20,
  dashStyle,
  style,
  ...props
}: DashedLineProps) {
  const theme = useTheme();
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const isColumn = height > width;
  const dash = { length: dashLength, thickness: dashThickness, gap: dashGap, radius: dashStyle?.borderRadius ?? 0 };
  return (
    <View
      {...props}
      style={[{ width: '100%', height: dashThickness, overflow: 'hidden' }, style]}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {width > 0 && height > 0 ? (
        <Svg width={width} height={height}>
          <Path
            d={drawDashes(isColumn ? height : width, dash)}
            transform={isColumn ? 'matrix(0 1 1 0 0 0)' : undefined}
            fill={(theme.colors as Record<string, string>)[dashColor] ?? dashColor}
          />
        </Svg>
      ) : null}
    </View>
  );
}

interface Dash {
  length: number;
  thickness: number;
  gap: number;
  radius: number;
}

/** An SVG path of all dashes, spaced so that the line begins and ends with a dash. */
function drawDashes(lineLength: number, { length, thickness, gap, radius }: Dash): string {
  const count = Math.max(1, Math.floor((lineLength + gap) / (length + gap)));
  const step = count > 1 ? (lineLength - length) / (count - 1) : 0;
  const r = Math.min(radius, length / 2, thickness / 2);
  const corner = (x: number, y: number) => `a${r} ${r} 0 0 1 ${x} ${y}`;
  const outline =
    `h${length - 2 * r}${corner(r, r)}v${thickness - 2 * r}${corner(-r, r)}` +
    `h${2 * r - length}${corner(-r, -r)}v${2 * r - thickness}${corner(r, -r)}z`;
  return Array.from({ length: count }, (_, index) => `M${index * step + r} 0${outline}`).join('');
}
