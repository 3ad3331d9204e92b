import { Box } from './Box';
import { LineTagIcon } from './LineTagIcon';
import { LineTagText } from './LineTagText';
import { useTheme } from './OrbelProvider';
import type { LineTagSize, LineTagVariant } from './variantStyling';

export interface LineTagProps {
  variant: LineTagVariant;
  size: LineTagSize;
  /** The line's name. */
  title?: string | undefined;
  /** Text beside the name, such as the destination. */
  children?: string | undefined;
  /** Colour value of the icon's square, such as the line's own colour. */
  color?: string | undefined;
}

const RADIUS = { sm: 9, md: 9, lg: 12 };
const GAP = { sm: 1, md: 1.5, lg: 2 } as const;

/** A line's icon and name. */
export function InfoTag({ variant, size, title, children, color }: LineTagProps) {
  const { spacing } = useTheme();
  const padding = spacing[1] - (variant === 'walk' ? 1 : 0); // minus the border
  return (
    <Box flexDirection="row" alignItems="center" flexGrow={1} flexShrink={1}>
      <LineTagIcon
        variant={variant}
        size={size}
        marginRight={title ? GAP[size] : 0}
        style={[{ borderRadius: RADIUS[size], padding }, color !== undefined && { backgroundColor: color }]}
      />
      {title && (
        <LineTagText title={title} size={size}>
          {children}
        </LineTagText>
      )}
    </Box>
  );
}
