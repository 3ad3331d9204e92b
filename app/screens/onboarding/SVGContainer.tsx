import { cloneElement, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box, type BoxProps } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';

export type Drawing = ReactElement<{ style?: StyleProp<ViewStyle> }>;

interface SVGContainerProps extends BoxProps {
  background: Drawing;
  illustration: Drawing;
}

/** An illustration centred on its background. */
export function SVGContainer({ background, illustration, ...props }: SVGContainerProps) {
  const { zIndices } = useTheme();
  const onLayer = (drawing: Drawing, zIndex: number) =>
    cloneElement(drawing, { style: [drawing.props.style, { zIndex }] });
  return (
    <Box alignItems="center" justifyContent="center" {...props}>
      {onLayer(background, zIndices.base)}
      <Box
        position="absolute"
        top={0}
        right={0}
        bottom={0}
        left={0}
        alignItems="center"
        justifyContent="center"
        style={{ zIndex: zIndices.base + 1 }}
      >
        {onLayer(illustration, zIndices.base + 1)}
      </Box>
    </Box>
  );
}
