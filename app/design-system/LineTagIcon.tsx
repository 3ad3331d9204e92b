import { Box, type BoxProps } from './Box';
import { type LineTagSize, type LineTagVariant, variantStyling } from './variantStyling';

interface LineTagIconProps extends BoxProps {
  variant: LineTagVariant;
  size: LineTagSize;
}

/** A coloured square with the icon of a means of transport. */
export function LineTagIcon({ variant, size, ...props }: LineTagIconProps) {
  const look = variantStyling[variant];
  const borderColor = 'borderColor' in look ? look.borderColor : undefined;
  const Icon = look.icons[size];
  return (
    <Box
      backgroundColor={look.mainBackgroundColor}
      borderStyle="solid"
      borderWidth={borderColor ? 1 : 0}
      borderColor={borderColor ?? 'transparent'}
      {...props}
    >
      <Icon color={look.iconColor} />
    </Box>
  );
}
