import { Children, isValidElement, type ReactNode, useState } from 'react';
import { Box, type BoxProps } from '../../design-system/Box';

interface ButtonPairProps extends Omit<BoxProps, 'children'> {
  children: ReactNode;
}

/**
 * Shows buttons of equal width side by side or, if they don't fit, one above the other. They are first rendered at
 * their natural width to measure them.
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
            // Some platforms round the width down, which would wrap the longer text.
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
