import { Children, isValidElement, type ReactNode, useState } from 'react';
import { Box, type BoxProps } from '../../design-system/Box';

interface ButtonPairProps extends Omit<BoxProps, 'children'> {
  children: ReactNode;
}

/**
 * Answers of equal width: side by side while each of them fits into its half, else one above the other. The buttons are
 * drawn once as wide as their texts, to learn what they need.
 */
export function ButtonPair({ children, ...props }: ButtonPairProps) {
  const [widths, setWidths] = useState<Record<string, number>>({});
  const buttons = Children.toArray(children).filter(isValidElement);
  const isMeasured = buttons.every(({ key }) => `${key}` in widths);
  const widest = Math.max(...Object.values(widths));
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap={2} {...props}>
      {buttons.map((button) => (
        <Box
          key={button.key}
          onLayout={({ nativeEvent }) => {
            const { width } = nativeEvent.layout;
            // Rounded down by some, which would break the longer text.
            if (!isMeasured && width > 0) setWidths((known) => ({ ...known, [`${button.key}`]: Math.ceil(width) + 1 }));
          }}
          style={isMeasured ? { flexGrow: 1, flexShrink: 1, flexBasis: widest } : { flexShrink: 1 }}
        >
          {button}
        </Box>
      ))}
    </Box>
  );
}
