import { Box, type BoxProps } from './Box';
import { Markdown } from './base/Markdown';
import { Link } from './Link';
import type { TextVariant } from './theme';

interface MarkdownTextProps extends Omit<BoxProps, 'children'> {
  textVariant?: TextVariant;
  /** Markdown. */
  children: string;
}

export const MarkdownText = ({ textVariant = 'sm', children, ...props }: MarkdownTextProps) => (
  <Box {...props}>
    <Markdown
      textVariant={textVariant}
      hasTypography
      renderLink={(href, text, key) => (
        <Link
          key={key}
          size={textVariant as 'sm'}
          variant="primary"
          isExternal
          href={href}
          padding={0}
          marginLeft={0}
          paddingTop={1}
          marginBottom="-0.5"
        >
          {text}
        </Link>
      )}
    >
      {children}
    </Markdown>
  </Box>
);
