import { Box, type BoxProps } from './Box';
import { Markdown } from './base/Markdown';
import { MarkdownLink } from './base/MarkdownLink';
import type { TextVariant } from './theme';

interface MarkdownTextProps extends Omit<BoxProps, 'children'> {
  textVariant?: TextVariant;
  children: string;
}

export const MarkdownText = ({ textVariant = 'sm', children, ...props }: MarkdownTextProps) => (
  <Box {...props}>
    <Markdown
      textVariant={textVariant}
      hasTypography
      renderLink={(href, text, key, isAlone) => (
        <MarkdownLink key={key} size={textVariant as 'sm'} variant="primary" href={href} isAlone={isAlone}>
          {text}
        </MarkdownLink>
      )}
    >
      {children}
    </Markdown>
  </Box>
);
