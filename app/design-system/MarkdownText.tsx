import { Box, type BoxProps } from './Box';
import { Markdown } from './base/Markdown';
import { TextLink } from './TextLink';
import type { TextVariant } from './theme';

interface MarkdownTextProps extends Omit<BoxProps, 'children'> {
  textVariant?: TextVariant;
  /** Markdown. */
  children: string;
}

/** Its links are part of the text: iPhones read out no view that lies in a text, and Android gives it one line's height. */
export const MarkdownText = ({ textVariant = 'sm', children, ...props }: MarkdownTextProps) => (
  <Box {...props}>
    <Markdown
      textVariant={textVariant}
      hasTypography
      renderLink={(href, text, key) => (
        <TextLink key={key} size={textVariant as 'sm'} variant="primary" href={href}>
          {text}
        </TextLink>
      )}
    >
      {children}
    </Markdown>
  </Box>
);
